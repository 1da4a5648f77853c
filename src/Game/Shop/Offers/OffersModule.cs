namespace Qel.Vo;

public sealed partial class OffersModule
{
    public static bool IsAlreadyPurchased(ShopItemConfig offerConfig) =>
        offerConfig.Params.GetParam("prime_zone_id") is { } zone && PlayerProfile.Instance.CampModel.OpenedTileGroups.Contains(zone);
}
