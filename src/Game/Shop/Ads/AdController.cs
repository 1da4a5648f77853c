using KAdsKitSdk;

namespace Qel.Vo;

/// <summary>Shows ads that earn a reward. The rest of the game uses ads only through this class.</summary>
public static class AdController
{
    const string PlayTimeEventName = "playtime60", AdFreeEnableAnalyticEventName = "user_ads_enable", AdFreeDisableAnalyticEventName = "user_ads_disable";

    static KAdsNetwork? _kAdsNetwork;
    static Action? _currentRewardAction;

    /// <summary>True when the player gets the rewards without watching ads.</summary>
    public static bool IsAdForFree => Markers.IsEventRaised(PlayTimeEventName)
        ? IsFreeForAll
        : CampaignSegmentationManager.GetUserSegmentationSettings().IsForceAdFreeEnable;

    public static bool IsPlacementReady => _kAdsNetwork?.HasRewardedVideo(sendStateEvents: false, placement: null) == true;

    static AnalyticModel Markers => PlayerProfile.Instance.AnalyticModel;
    static bool IsFreeForAll => FirebaseConfigs.GetConfig("ad_reward_free_enabled").BooleanValue;

    /// <summary>Waits for the player's privacy choice before the ads start.</summary>
    public static async Task TryInit()
    {
        if (_kAdsNetwork == null) InitController(await PrivacyPolicy.RequestCMPStatus());
        else TryChangeCacheVideoState();
    }

    public static void InitController(PrivacyPolicy.CMP_Status status)
    {
        if (status.error)
        {
            Log.Warning("KRV.PrivacyPolicy.RequestCMPStatus : request error");
            return;
        }
        _kAdsNetwork = KAdsNetwork.getInstance();
        _kAdsNetwork.EnableLogs(true);
        _kAdsNetwork.GrantConsent(status.gdpr_apply, status.gdpr_concented, status.cppa_optout, status.cppa_apply);
        _kAdsNetwork.listener = new AdListener();
        _kAdsNetwork.Initialize(abGroupName: null);
        TryChangeCacheVideoState();
        new AnalyticsPrivacyPolicyCMPStatusEvent(status).Invoke();
    }

    /// <summary>True when this kind of ad may be offered now, and an ad is ready or not needed.</summary>
    public static bool IsOffered(AdViewType adType) => PlayerProfile.Instance.AdModel.CanShowAd(adType) && (IsAdForFree || IsPlacementReady);

    /// <summary>Gives the reward at once when no ad is needed, otherwise after an ad. Does nothing while an ad plays.</summary>
    public static void Earn(Action giveFree, Action giveForFilm, string placement)
    {
        if (IsAdForFree) giveFree();
        else if (NetworkManager.Instance?.TryShowNetworkError(NetworkErrorPopupType.InternetConnectionError) != true && IsPlacementReady) ShowRewardedVideo(giveForFilm, placement);
    }

    /// <summary>Runs the action after the ad was watched to its end. Only one ad plays at a time.</summary>
    public static void ShowRewardedVideo(Action action, string placement)
    {
        if (_kAdsNetwork?.HasRewardedVideo(sendStateEvents: true, placement) != true) return;
        _currentRewardAction = action;
        _kAdsNetwork.ShowRewardedVideo(placement, placeTag: null);
    }

    /// <summary>Called when the ad was watched to its end.</summary>
    public static void AddReward()
    {
        var reward = _currentRewardAction;
        _currentRewardAction = null;
        reward?.Invoke();
    }

    /// <summary>Loads ads in advance, but only for players who may see them.</summary>
    public static void TryChangeCacheVideoState()
    {
        TrySendAnalyticAdStateEventSent();
        if (!PlayerProfile.Instance.AdModel.CanShowAd() || IsAdForFree) _kAdsNetwork?.DisableAds(AdShowType.Rewarded);
        else if (!IsPlacementReady) _kAdsNetwork?.EnableRewardedVideo();
    }

    /// <summary>Reports once when ads are turned on for a player, and once when they are turned off again.</summary>
    public static void TrySendAnalyticAdStateEventSent()
    {
        if (!Markers.IsEventRaised(PlayTimeEventName) || !AdModel.IsAdConditionComplete) return;
        if (!IsFreeForAll)
        {
            if (Markers.TryCahceSingleTimeEvent(AdFreeEnableAnalyticEventName)) new AnalyticUserAdStateEvent(isEnable: true).Invoke();
        }
        else if (Markers.IsEventRaised(AdFreeEnableAnalyticEventName) && Markers.TryCahceSingleTimeEvent(AdFreeDisableAnalyticEventName))
            new AnalyticUserAdStateEvent(isEnable: false).Invoke();
    }

    /// <summary>Reports that an offer to watch an ad is shown.</summary>
    public static void InvokeAdAnalyticEvent(AdViewType adType) =>
        new AnalyticsRewardPlacementPromptEvent($"{GetLocationType(adType)}", AdViewTypeHelper.GetRewardName(AdViewTypeHelper.GetRewardParam(adType)), IsPlacementReady, IsAdForFree).Invoke();

    public static GlobalEnums.ADsSource GetLocationType(AdViewType adType) => adType switch
    {
        AdViewType.LevelRewardCard => GlobalEnums.ADsSource.ads_level,
        AdViewType.CampShopCard => GlobalEnums.ADsSource.ads_shop,
        AdViewType.CampBubble => GlobalEnums.ADsSource.ads_bubbles,
        AdViewType.BirdhouseReward => GlobalEnums.ADsSource.ads_birdhouse,
        AdViewType.Incubator => GlobalEnums.ADsSource.ads_incubator,
        AdViewType.Offers => GlobalEnums.ADsSource.ads_offers,
        _ => GlobalEnums.ADsSource.ads_market,
    };

    public static GlobalEnums.EarnSource GetEarnSource(AdViewType adType) => adType switch
    {
        AdViewType.LevelRewardCard => GlobalEnums.EarnSource.ads_level,
        AdViewType.CampShopCard => GlobalEnums.EarnSource.ads_shop,
        AdViewType.CampBubble => GlobalEnums.EarnSource.ads_bubbles,
        _ => GlobalEnums.EarnSource.ads_market,
    };
}
