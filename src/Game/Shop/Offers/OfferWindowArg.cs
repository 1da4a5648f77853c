namespace Qel.Vo;

/// <summary>Which offer is shown, and whether the player can turn to others.</summary>
public sealed record OfferWindowArg(bool IsAutoShow) : StoreWindowArgs(IsAutoShow)
{
    public int ShopItemId { get; init; }
    public bool ShowOffersButton { get; init; }
    public ResourceType ResourceShowCause { get; init; }
}
