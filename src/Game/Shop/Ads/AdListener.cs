using KAdsKitSdk;

namespace Qel.Vo;

/// <summary>Lets the game know what the ads kit does.</summary>
public sealed class AdListener : IKAdsListener
{
    // Told by every start of the kit, and of no interest here.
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
