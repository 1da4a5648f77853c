namespace Qel.Vo;

public sealed partial class OffersModule
{
    /// <summary>Its timers stand still until the place is open.</summary>
    public bool CanProcessTime { get; set; }

    public void UpdateOffersPopupShow() { }

    /// <summary>Those of a kind of window, and those that are shown everywhere.</summary>
    public static List<OfferShopItem> GetActiveOffersToShow(ShopItemConfig.OfferWindowType target) =>
        PlayerProfile.Instance.ShopModel.ActiveOffers.FindAll(offer => offer.Config?.OfferType is { } type && (type == target || type == ShopItemConfig.OfferWindowType.Everywhere));

    public static bool IsAlreadyPurchased(ShopItemConfig offerConfig) =>
        offerConfig.Params.GetParam("prime_zone_id") is { } zone && PlayerProfile.Instance.CampModel.OpenedTileGroups.Contains(zone);
}
