namespace Qel.Vo;

/// <summary>The bird that a timed level brings, or two of them.</summary>
[Window("Ui/ChallengeRewardWindow", WindowType.Window, 0)]
public sealed partial class ChallengeRewardWindow : Window;
