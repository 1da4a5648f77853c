namespace Qel.Vo;

/// <summary>The offer to show, and whether the player can switch to others.</summary>
public sealed record OfferWindowArg(bool IsAutoShow) : StoreWindowArgs(IsAutoShow), IWindowArgs
{
    /// <summary>Changes when the player turns to another offer.</summary>
    public int ShopItemId { get; set; }
    public bool ShowOffersButton { get; init; }
    public ResourceType ResourceShowCause { get; init; }

    /// <summary>True when the offer was bought or has run out.</summary>
    public bool IsOutdated => PlayerProfile.Instance.ShopModel.GetActiveOffer(ShopItemId) == null;
}
