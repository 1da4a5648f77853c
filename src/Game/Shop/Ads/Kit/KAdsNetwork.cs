namespace KAdsKitSdk;

/// <summary>Forwards calls to the ads kit, for rewarded ads, interstitials and banners.</summary>
public sealed class KAdsNetwork
{
    static readonly KAdsNetwork _instance = new();

    public IKAdsListener? listener;

    KAdsNetwork() { }

    static KAdsBase Platform => KAdsBase.Platform;

    public static KAdsNetwork getInstance() => _instance;

    public static Dictionary<string, string> CreateAdsNeededEventParams(string? placement) => new() { ["placement"] = placement ?? "" };

    public void Initialize(string? abGroupName)
    {
        try { Platform.InitializeSdk(abGroupName); }
        catch (Exception e) { Log.Error($"KAdsKit fail to set config. {e.Message}"); }
    }

    public void EnableLogs(bool isEnable) => Platform.EnableLogs(isEnable);

    public void GrantConsent(bool isGDPRApply, bool isConsented, bool isOptOut, bool isCCPAApply) => Platform.GrantConsent(isGDPRApply, isConsented, isOptOut, isCCPAApply);

    public void KadsSetUserId(string userId) => Platform.SetUserId(userId);

    public void SetTablet() => Platform.SetTablet();

    public void EnableAds(AdShowType showType) => Platform.SetEnabled(showType, true);

    public void DisableAds(AdShowType showType) => Platform.SetEnabled(showType, false);

    public void EnableRewardedVideo() => EnableAds(AdShowType.Rewarded);

    public void EnableInterstitial() => EnableAds(AdShowType.Interstitial);

    public void EnableBanner() => EnableAds(AdShowType.Banner);

    /// <summary>Whether an ad is ready. With sendStateEvents, a missing ad is reported.</summary>
    public bool HasRewardedVideo(bool sendStateEvents, string? placement)
    {
        var state = Platform.RewardedReadyState();
        if (sendStateEvents && state == AdRewardedReadyState.NotCached) Tell("ad_rewarded_needed", placement);
        return state == AdRewardedReadyState.Ready;
    }

    public void ShowRewardedVideo(string placement, string? placeTag) => Platform.ShowReward(placement, placeTag);

    public bool HasInterstitial(bool sendStateEvents, string? placement)
    {
        var state = Platform.InterstitialReadyState();
        var missing = state switch
        {
            AdInterstitialReadyState.SkipByRewardedDelay => "ad_interstitial_skipByRewardedDelay",
            AdInterstitialReadyState.SkipByInterDelay => "ad_interstitial_skipByInterDelay",
            AdInterstitialReadyState.NotCached => "ad_interstitial_needed",
            _ => null,
        };
        if (sendStateEvents && missing != null) Tell(missing, placement);
        return state == AdInterstitialReadyState.Ready;
    }

    public void ShowInterstitial(string placement, string? placeTag) => Platform.ShowInterstitial(placement, placeTag);

    public void SetBannerPosition(BannerPosition bPos, float safeAreaOffset)
    {
        if (bPos != BannerPosition.None) Platform.SetBannerPosition(bPos, safeAreaOffset);
    }

    public void ShowBanner(string placement, string? placeTag) => Platform.ShowBanner(placement, placeTag);

    public void HideBanner() => Platform.HideBanner();

    void Tell(string name, string? placement) => listener?.OnAdsEvent(new(name, CreateAdsNeededEventParams(placement), EventAnalyticDestination.Everywhere));
}
