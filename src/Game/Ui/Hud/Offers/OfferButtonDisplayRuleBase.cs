namespace Qel.Vo;

/// <summary>Which offers get a button round the field, and in which order.</summary>
public abstract class OfferButtonDisplayRuleBase
{
    public abstract List<OfferShopItem> GetOffersToShow(int offersCount);

    protected static List<OfferShopItem> GetUserOffers() => OffersModule.GetActiveOffersToShow(ShopItemConfig.OfferWindowType.Popup);

    protected static List<OfferShopItem> TruncateList(List<OfferShopItem> offers, int count) => [.. offers.Take(count)];
}
