/*
 * Adds to an ads kit event whether ads are free when the parameters are read.
 */
using KAdsKitSdk;

namespace Qel.Vo;

public class AnalyticKAdsIsAdFreeParamEvent(KAdsEvent kAdsEvent) : AnalyticKAdsEventBase(kAdsEvent)
{
    public override Dictionary<string, object> GetParams() => base.GetParams().With("ad_reward_free_enabled", AdController.IsAdForFree);
}
