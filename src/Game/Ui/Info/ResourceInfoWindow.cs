namespace Qel.Vo;

/// <summary>Where a resource comes from and what it is good for.</summary>
[Window("Ui/ResourceInfoWindow", WindowType.Popup, 0)]
public sealed partial class ResourceInfoWindow : Window;
