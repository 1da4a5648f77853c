namespace KAdsKitSdk;

/// <summary>Receives the events of the ads kit.</summary>
public static class KAdsManager
{
    public static void AdsEvent(string argsJson)
    {
        if (KAdsEventData.Parse(argsJson) is { } data) KAdsNetwork.getInstance().listener?.OnAdsEvent(data.ToAdsEvent());
    }

    /// <summary>Called when an ad was watched to its end.</summary>
    public static void ShouldReward() => KAdsNetwork.getInstance().listener?.OnAdsRewardedShouldReward();
}
