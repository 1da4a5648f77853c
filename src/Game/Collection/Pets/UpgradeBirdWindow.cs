namespace Qel.Vo.UI;

/// <summary>Asks before birds are merged from a window.</summary>
[Window("Ui/UpgradeBirdWindow", WindowType.Popup, 0)]
public sealed partial class UpgradeBirdWindow : Window;
