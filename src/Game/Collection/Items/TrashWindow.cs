namespace Qel.Vo;

/// <summary>Asks before something is thrown away.</summary>
[Window("Ui/TrashWindow", WindowType.Popup, 0)]
public sealed partial class TrashWindow : Window;
