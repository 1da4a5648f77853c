namespace KAdsKitSdk;

public interface IKAdsListener
{
    /// <summary>A film was seen to its end.</summary>
    void OnAdsRewardedShouldReward();

    void OnAdsEvent(KAdsEvent adsEvent);
}
