namespace Qel.Vo;

public static partial class AdController
{
    public static bool IsAdForFree => default;
    public static bool IsPlacementReady => true;

    public static void TryInit() { }

    /// <summary>Until there are videos, whoever asks for one has seen it.</summary>
    public static void ShowRewardedVideo(Action action, string placement) => action();

    public static void TryChangeCacheVideoState() { }

    /// <summary>An offer to watch a video is seen.</summary>
    public static void InvokeAdAnalyticEvent(AdViewType adType) { }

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
