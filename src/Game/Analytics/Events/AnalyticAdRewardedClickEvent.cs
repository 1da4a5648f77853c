namespace Qel.Vo;

public sealed class AnalyticAdRewardedClickEvent(string placement, string placementRewardType, bool adRewardFreeEnabled) : AnalyticEventBase("click_ad_rewarded_button")
{
    public override Dictionary<string, object> GetParams() =>
        new() { ["placement"] = placement, ["placement_reward_type"] = placementRewardType, ["ad_reward_free_enabled"] = adRewardFreeEnabled };
}
