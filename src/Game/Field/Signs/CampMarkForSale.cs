namespace Qel.Vo;

/// <summary>A sign on land that can be bought.</summary>
public sealed partial class CampMarkForSale : Component;
