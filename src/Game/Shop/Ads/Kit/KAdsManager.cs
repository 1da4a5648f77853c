namespace KAdsKitSdk;

/// <summary>Takes the messages of an ads kit.</summary>
public static class KAdsManager
{
    public static void AdsEvent(string argsJson)
    {
        if (KAdsEventData.Parse(argsJson) is { } data) KAdsNetwork.getInstance().listener?.OnAdsEvent(data.ToAdsEvent());
    }

    /// <summary>The film that is shown was seen to its end.</summary>
    public static void ShouldReward() => KAdsNetwork.getInstance().listener?.OnAdsRewardedShouldReward();
}
