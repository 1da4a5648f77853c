namespace Qel.Vo;

[Window("Ui/ClientUpdatePopup", WindowType.Popup, 0)]
public sealed partial class ClientUpdatePopup : Window;
