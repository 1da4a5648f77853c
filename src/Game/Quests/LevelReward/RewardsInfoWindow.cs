namespace Qel.Vo.UI;

/// <summary>Shows a reward by itself.</summary>
[Window("Prefabs/UI/Windows/RewardsInfoWindow", WindowType.Popup, 0)]
public sealed partial class RewardsInfoWindow : Window;
