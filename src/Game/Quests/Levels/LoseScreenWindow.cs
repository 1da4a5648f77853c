namespace Qel.Vo;

/// <summary>The time is over. A little more of it can be bought.</summary>
[Window("Ui/LoseScreenWindow", WindowType.Popup, 0)]
public sealed partial class LoseScreenWindow : Window;
