using KAdsKitSdk;

namespace Qel.Vo;

/// <summary>Passes the events of the ads kit on to the game and its analytics.</summary>
public sealed class AdListener : IKAdsListener
{
    // Sent at every start of the kit, so it is not passed on.
    const string KitStarted = "ad_session";

    public void OnAdsRewardedShouldReward() => AdController.AddReward();

    public void OnAdsEvent(KAdsEvent adsEvent)
    {
        if (adsEvent.Name == KitStarted) return;
        AnalyticKAdsEventBase told = adsEvent.Name switch
        {
            "ad_rewarded_request" or "ad_rewarded_failed" or "ad_rewarded_cached" => new AnalyticKAdsIsAdFreeParamEvent(adsEvent),
            "ad_rewarded_impression" or "ad_rewarded_click" or "ad_rewarded_shouldreward" or "ad_rewarded_failtoshow" or "ad_rewarded_show" => new AnalyticKAdsRewardTypeParamEvent(adsEvent),
            _ => new AnalyticKAdsEventBase(adsEvent),
        };
        told.Invoke();
    }
}
