namespace Qel.Vo;

/// <summary>Birds need one house at least.</summary>
[Window("Ui/LastBirdhouseSellWindow", WindowType.Popup, 0)]
public sealed partial class LastBirdhouseSellWindow : Window;
