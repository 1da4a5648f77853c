namespace Qel.Vo;

/// <summary>Shows when energy comes back, and sells it.</summary>
[Window("Ui/EnergyWindow", WindowType.Window, 0)]
public sealed partial class EnergyWindow : Window;
