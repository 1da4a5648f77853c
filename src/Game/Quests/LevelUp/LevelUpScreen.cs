namespace Qel.Vo.UI;

[Window("Ui/LevelUpScreen", WindowType.Window, 5)]
public sealed partial class LevelUpScreen : Window;
