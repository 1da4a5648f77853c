namespace Qel.Vo.Minigame;

public sealed class AnalyticsGardenExtraRewardClaimEvent(int number) : GardenBaseEvent("extra_claim", "amount", number + 1);
