namespace Qel.Vo;

[Window("Ui/SettingsWindow", WindowType.Popup, 0)]
public sealed partial class SettingsWindow : Window;
