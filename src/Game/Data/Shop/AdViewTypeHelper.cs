namespace Qel.Vo.Data;

public static class AdViewTypeHelper
{
    public static string GetRewardParam(AdViewType viewType) => viewType switch
    {
        AdViewType.AdButton => AdModel.AdButtonDropId,
        AdViewType.LevelRewardCard => AdModel.AdRewardDropId,
        AdViewType.CampShopCard => AdModel.AdCampShopDropId,
        AdViewType.CampBubble => AdModel.AdCampBubbleDropId,
        AdViewType.BirdhouseReward => "Birdhouse",
        AdViewType.Incubator => "Incubator",
        _ => throw new ArgumentException($"Reward param for view type {viewType} not found"),
    };

    public static string GetRewardParamByAdSource(GlobalEnums.ADsSource source) => source switch
    {
        GlobalEnums.ADsSource.ads_level => AdModel.AdRewardDropId,
        GlobalEnums.ADsSource.ads_shop => AdModel.AdCampShopDropId,
        GlobalEnums.ADsSource.ads_bubbles => AdModel.AdCampBubbleDropId,
        GlobalEnums.ADsSource.ads_market => AdModel.AdButtonDropId,
        GlobalEnums.ADsSource.ads_birdhouse => "BirdRelease",
        GlobalEnums.ADsSource.ads_offers => "OfferAdStep",
        GlobalEnums.ADsSource.ads_incubator => "Incubator",
        _ => throw new ArgumentException($"Reward param for view type {source} not found"),
    };
}
