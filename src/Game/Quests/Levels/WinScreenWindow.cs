namespace Qel.Vo;

/// <summary>The level is won.</summary>
[Window("Ui/WinScreenWindow", WindowType.Window, 0)]
public sealed partial class WinScreenWindow : Window;
