namespace KAdsKitSdk;

[Flags]
public enum AdShowType { None = 0, Banner = 1, Interstitial = 2, Rewarded = 4, Everything = -1 }

public enum BannerPosition { None, Bottom, Top }

public enum AdRewardedReadyState { Ready = 0, StateNotEnabled = 2, NotCached = 3 }

public enum AdInterstitialReadyState { Ready, SomethingPresent, StateNotEnabled, NotCached, SkipByInterDelay, SkipByRewardedDelay }

/// <summary>The ads kit of a platform. This base class is used where there is none: it does nothing and never has an ad.</summary>
public class KAdsBase
{
    /// <summary>The ads kit in use. It reports its events to <see cref="KAdsManager"/>.</summary>
    public static KAdsBase Platform { get; set; } = new();

    public virtual void EnableLogs(bool isEnable) { }

    /// <summary>Called before InitializeSdk.</summary>
    public virtual void GrantConsent(bool isGDPRApply, bool isConsented, bool isOptOut, bool isCCPAApply) { }

    public virtual void InitializeSdk(string? abGroupName) { }

    public virtual void SetUserId(string userId) { }

    public virtual void SetTablet() { }

    /// <summary>Turns the loading of these kinds of ads on or off.</summary>
    public virtual void SetEnabled(AdShowType cacheType, bool isEnabled) { }

    /// <summary>Not ready while an ad plays.</summary>
    public virtual AdRewardedReadyState RewardedReadyState() => AdRewardedReadyState.StateNotEnabled;

    public virtual void ShowReward(string placement, string? tag) { }

    public virtual AdInterstitialReadyState InterstitialReadyState() => AdInterstitialReadyState.StateNotEnabled;

    public virtual void ShowInterstitial(string placement, string? tag) { }

    public virtual void SetBannerPosition(BannerPosition bannerPosition, float bannerOffset) { }

    public virtual void ShowBanner(string placement, string? tag) { }

    public virtual void HideBanner() { }
}
