namespace Qel.Vo.UI;

public sealed partial class MainInfoPanelWindow : Window;
