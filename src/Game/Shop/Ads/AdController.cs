using KAdsKitSdk;

namespace Qel.Vo;

/// <summary>The game's only way to films that earn a reward.</summary>
public static class AdController
{
    const string PlayTimeEventName = "playtime60", AdFreeEnableAnalyticEventName = "user_ads_enable", AdFreeDisableAnalyticEventName = "user_ads_disable";

    static KAdsNetwork? _kAdsNetwork;
    static Action? _currentRewardAction;

    /// <summary>The player has its reward without a film.</summary>
    public static bool IsAdForFree => Markers.IsEventRaised(PlayTimeEventName)
        ? IsFreeForAll
        : CampaignSegmentationManager.GetUserSegmentationSettings().IsForceAdFreeEnable;

    public static bool IsPlacementReady => _kAdsNetwork?.HasRewardedVideo(sendStateEvents: false, placement: null) == true;

    static AnalyticModel Markers => PlayerProfile.Instance.AnalyticModel;
    static bool IsFreeForAll => FirebaseConfigs.GetConfig("ad_reward_free_enabled").BooleanValue;

    /// <summary>Nothing is fetched before it is known what the player agreed to.</summary>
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

    /// <summary>One may be offered now, and there is one or none is needed.</summary>
    public static bool IsOffered(AdViewType adType) => PlayerProfile.Instance.AdModel.CanShowAd(adType) && (IsAdForFree || IsPlacementReady);

    /// <summary>Whoever needs no film has the reward at once. Nothing happens while one plays.</summary>
    public static void Earn(Action giveFree, Action giveForFilm, string placement)
    {
        if (IsAdForFree) giveFree();
        else if (NetworkManager.Instance?.TryShowNetworkError(NetworkErrorPopupType.InternetConnectionError) != true && IsPlacementReady) ShowRewardedVideo(giveForFilm, placement);
    }

    /// <summary>The action runs when the film was seen to its end. One at a time.</summary>
    public static void ShowRewardedVideo(Action action, string placement)
    {
        if (_kAdsNetwork?.HasRewardedVideo(sendStateEvents: true, placement) != true) return;
        _currentRewardAction = action;
        _kAdsNetwork.ShowRewardedVideo(placement, placeTag: null);
    }

    /// <summary>The film was seen to its end.</summary>
    public static void AddReward()
    {
        var reward = _currentRewardAction;
        _currentRewardAction = null;
        reward?.Invoke();
    }

    /// <summary>Films are fetched only for those who may see some.</summary>
    public static void TryChangeCacheVideoState()
    {
        TrySendAnalyticAdStateEventSent();
        if (!PlayerProfile.Instance.AdModel.CanShowAd() || IsAdForFree) _kAdsNetwork?.DisableAds(AdShowType.Rewarded);
        else if (!IsPlacementReady) _kAdsNetwork?.EnableRewardedVideo();
    }

    /// <summary>Each player tells once that he sees films, and once that he need not any more.</summary>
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

    /// <summary>An offer to watch a film is seen.</summary>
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
