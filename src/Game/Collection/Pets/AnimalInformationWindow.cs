namespace Qel.Vo.UI;

/// <summary>The page of one bird.</summary>
[Window("Ui/AnimalInformationWindow", WindowType.Popup, 0)]
public sealed partial class AnimalInformationWindow : Window;
