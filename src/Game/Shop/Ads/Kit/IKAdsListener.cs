namespace KAdsKitSdk;

public interface IKAdsListener
{
    /// <summary>Called when an ad was watched to its end.</summary>
    void OnAdsRewardedShouldReward();

    void OnAdsEvent(KAdsEvent adsEvent);
}
