namespace Qel.Vo.UI;

/// <summary>Leaves a place, or begins a level again.</summary>
[Window("Ui/MenuWindow", WindowType.Popup, 0)]
public sealed partial class MenuWindow : Window;
