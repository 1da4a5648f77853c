namespace Qel.Vo;

/// <summary>Sent when an ad is offered to the player.</summary>
public sealed class AnalyticsRewardPlacementPromptEvent(string placement, string rewardType, bool isCached, bool isFree) : AnalyticEventBase("reward_placement_prompt", AnalyticModule.Adjust)
{
    public override Dictionary<string, object> GetParams() =>
        base.GetParams().With("placement", placement).With("placement_reward_type", rewardType).With("is_cached", isCached).With("is_free", isFree);
}
