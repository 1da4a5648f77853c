namespace Qel.Vo.UI;

/// <summary>Asks before a level begins again, since that costs its energy.</summary>
[Window("Ui/ApproveResetWindow", WindowType.Popup, 0)]
public sealed partial class ApproveResetWindow : Window;
