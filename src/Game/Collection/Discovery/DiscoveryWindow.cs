namespace Qel.Vo;

/// <summary>The book of all things that were found.</summary>
[Window("Ui/DiscoveryWindow", WindowType.Window, 0)]
public sealed partial class DiscoveryWindow : Window;
