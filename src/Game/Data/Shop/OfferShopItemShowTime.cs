namespace Qel.Vo.Data;

/// <summary>An offer as some older saves hold it.</summary>
[Serializable]
public sealed class OfferShopItemShowTime : OfferShopItem
{
    public long LastShowTimestamp;
}
