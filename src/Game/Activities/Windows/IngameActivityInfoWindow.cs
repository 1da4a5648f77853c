namespace Qel.Vo;

/// <summary>Tells how a trip goes.</summary>
public sealed partial class IngameActivityInfoWindow : Window;
