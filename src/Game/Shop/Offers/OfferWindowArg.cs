namespace Qel.Vo;

/// <summary>The offer to show, and whether the player can switch to others.</summary>
public sealed record OfferWindowArg(bool IsAutoShow) : StoreWindowArgs(IsAutoShow)
{
    public int ShopItemId { get; init; }
    public bool ShowOffersButton { get; init; }
    public ResourceType ResourceShowCause { get; init; }
}
