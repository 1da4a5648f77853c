namespace Qel.Vo.Events;

public sealed class OnOfferStatusChanged(OfferShopItem offer, bool isAdded) : EventBase
{
    public OfferShopItem Offer { get; } = offer;
    public bool IsAdded { get; } = isAdded;
}
