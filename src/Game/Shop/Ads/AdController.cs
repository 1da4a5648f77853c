namespace Qel.Vo;

/// <summary>The game's only way to films that earn a reward.</summary>
public static class AdController
{
    const string PlayTimeEventName = "playtime60", AdFreeEnableAnalyticEventName = "user_ads_enable", AdFreeDisableAnalyticEventName = "user_ads_disable";

    static bool _isShowing, _isConsentTold;

    /// <summary>The player has its reward without a film.</summary>
    public static bool IsAdForFree => Markers.IsEventRaised(PlayTimeEventName)
        ? IsFreeForAll
        : CampaignSegmentationManager.GetUserSegmentationSettings().IsForceAdFreeEnable;

    public static bool IsPlacementReady => IRewardedVideos.Service is { IsReady: true };

    static AnalyticModel Markers => PlayerProfile.Instance.AnalyticModel;
    static bool IsFreeForAll => FirebaseConfigs.GetConfig("ad_reward_free_enabled").BooleanValue;

    /// <summary>Asks what the player has agreed to, until it is known.</summary>
    public static async Task TryInit()
    {
        if (_isConsentTold || await PrivacyPolicy.RequestCMPStatus() is not { error: false } status) return;
        _isConsentTold = true;
        new AnalyticsPrivacyPolicyCMPStatusEvent(status).Invoke();
    }

    /// <summary>Counts what the makers of films tell.</summary>
    public static void OnAdsEvent(KAdsEvent adsEvent)
    {
        ArgumentNullException.ThrowIfNull(adsEvent);
        AnalyticEventBase told = adsEvent.Name switch
        {
            "ad_rewarded_request" or "ad_rewarded_failed" or "ad_rewarded_cached" => new AnalyticKAdsIsAdFreeParamEvent(adsEvent),
            "ad_rewarded_show" or "ad_rewarded_impression" or "ad_rewarded_click" or "ad_rewarded_shouldreward" or "ad_rewarded_failtoshow" => new AnalyticKAdsRewardTypeParamEvent(adsEvent),
            _ => new AnalyticKAdsEventBase(adsEvent),
        };
        told.Invoke();
    }

    /// <summary>The action runs when the film was seen to its end. One at a time.</summary>
    public static void ShowRewardedVideo(Action action, string placement)
    {
        if (!_isShowing && IsPlacementReady) Show(action, placement).Forget();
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
    public static void InvokeAdAnalyticEvent(AdViewType adType)
    {
        if (!FirebaseConfigs.TryGetConfig(AdViewTypeHelper.GetRewardParam(adType), out var drop))
        {
            Log.Error($"Cant get drop for ad {adType}");
            return;
        }
        new AnalyticsRewardPlacementPromptEvent($"{GetLocationType(adType)}", $"{DropConfigStorage.Instance.GetDrop((int)drop.LongValue).ResourceDrop}", IsPlacementReady, IsAdForFree).Invoke();
    }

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

    static async Task Show(Action action, string placement)
    {
        _isShowing = true;
        try
        {
            Tell("ad_rewarded_show");
            if (!await IRewardedVideos.Service!.Show(placement)) return;
            Tell("ad_rewarded_shouldreward");
            action();
        }
        finally { _isShowing = false; }

        void Tell(string name) => OnAdsEvent(new(name, EventAnalyticDestination.Everywhere, new Dictionary<string, string> { ["placement"] = placement }));
    }
}
