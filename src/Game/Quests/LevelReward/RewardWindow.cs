namespace Qel.Vo.UI;

/// <summary>What a won level gives: cards to keep, and cards to buy.</summary>
[Window("Prefabs/UI/Windows/RewardWindow/RewardWindow", WindowType.Window, 0)]
public sealed partial class RewardWindow : Window;
