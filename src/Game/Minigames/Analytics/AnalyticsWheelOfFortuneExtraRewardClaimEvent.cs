namespace Qel.Vo.Minigame;

public sealed class AnalyticsWheelOfFortuneExtraRewardClaimEvent(int number) : WheelOfFortuneBaseEvent("extra_claim", "amount", number + 1);
