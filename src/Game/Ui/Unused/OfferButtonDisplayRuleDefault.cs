namespace Qel.Vo;

public sealed class OfferButtonDisplayRuleDefault : OfferButtonDisplayRuleBase
{
    public override List<OfferShopItem> GetOffersToShow(int offersCount) => TruncateList(ShopModel.FilterByGameActivity(GetUserOffers()), offersCount);
}
