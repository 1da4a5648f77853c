using KAdsKitSdk;
using static Qel.Vo.GlobalEnums.ADsSource;

namespace Qel.Vo;

/// <summary>Adds the reward of the ad to the event.</summary>
public sealed class AnalyticKAdsRewardTypeParamEvent(KAdsEvent kAdsEvent) : AnalyticKAdsIsAdFreeParamEvent(kAdsEvent)
{
    readonly string? _placement = kAdsEvent.Parameters.GetValueOrDefault("placement");

    // Some rewards are not resources from the tables, so their parameter's name is used.
    string? RewardType
    {
        get
        {
            if (!Enum.TryParse<GlobalEnums.ADsSource>(_placement, out var source)) return null;
            var reward = AdViewTypeHelper.GetRewardParamByAdSource(source);
            return source is ads_offers or ads_birdhouse or ads_incubator ? reward : AdViewTypeHelper.GetRewardName(reward);
        }
    }

    public override Dictionary<string, object> GetParams() => base.GetParams().With("placement_reward_type", RewardType);
}
