namespace Qel.Vo;

[Window("Ui/SceneChangingWindow", WindowType.Window, 0)]
public sealed partial class SceneChangingWindow : Window;
