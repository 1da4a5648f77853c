namespace Qel.Vo;

/// <summary>Tells on which trip something is found.</summary>
public sealed partial class IngameActivitySpecialItemInfoWindow : Window;
