namespace Qel.Vo;

/// <summary>Chooses and sorts the offers that get a button around the field.</summary>
public abstract class OfferButtonDisplayRuleBase
{
    public abstract List<OfferShopItem> GetOffersToShow(int offersCount);

    protected static List<OfferShopItem> GetUserOffers() => OffersModule.GetActiveOffersToShow(ShopItemConfig.OfferWindowType.Popup);

    protected static List<OfferShopItem> TruncateList(List<OfferShopItem> offers, int count) => [.. offers.Take(count)];
}
