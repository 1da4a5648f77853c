namespace Qel.Vo.UI;

/// <summary>The player's birds, one page for each kind.</summary>
[Window("Ui/YourPetsWindow", WindowType.Window, 0)]
public sealed partial class YourPetsWindow : Window;
