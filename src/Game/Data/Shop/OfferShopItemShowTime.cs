namespace Qel.Vo.Data;

/// <summary>An offer in the format of some older saves.</summary>
[Serializable]
public sealed class OfferShopItemShowTime : OfferShopItem
{
    public long LastShowTimestamp;
}
