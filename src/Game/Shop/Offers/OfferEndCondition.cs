namespace Qel.Vo;

public sealed class OfferEndCondition() : OfferCondition("condition_offer_end")
{
    protected override bool IsReached(int value) => PlayerProfile.Instance.ShopModel.NotActiveOffers.Contains(value);
}
