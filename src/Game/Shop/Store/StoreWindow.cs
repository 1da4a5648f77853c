namespace Qel.Vo;

[Window("Ui/StoreWindow", WindowType.Window, 0)]
public sealed partial class StoreWindow : Window;
