namespace Qel.Vo.UI;

/// <summary>Shows a new button large, before it flies to its place.</summary>
[Window("Prefabs/UI/Windows/IconPresentation/IconPresentationWindow", WindowType.Window, 1)]
public sealed partial class IconPresentationWindow : Window;
