namespace Qel.Vo;

public sealed class AnalyticAdRewardedClickEvent(string placement, string placementRewardType, bool adRewardFreeEnabled) : AnalyticEventBase("click_ad_rewarded_button", AnalyticModule.Adjust)
{
    public override Dictionary<string, object> GetParams() =>
        base.GetParams().With("placement", placement).With("placement_reward_type", placementRewardType).With("ad_reward_free_enabled", adRewardFreeEnabled);
}
