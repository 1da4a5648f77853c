using KAdsKitSdk;
using static Qel.Vo.GlobalEnums.ADsSource;

namespace Qel.Vo;

/// <summary>Says also what is to be earned.</summary>
public sealed class AnalyticKAdsRewardTypeParamEvent(KAdsEvent kAdsEvent) : AnalyticKAdsIsAdFreeParamEvent(kAdsEvent)
{
    readonly string? _placement = kAdsEvent.Parameters.GetValueOrDefault("placement");

    // Some rewards are no resource of the tables; their own name says it.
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
