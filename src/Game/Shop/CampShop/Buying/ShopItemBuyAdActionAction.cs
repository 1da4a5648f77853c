namespace Qel.Vo.ItemsBuy;

/// <summary>The gift of the day for a video.</summary>
public sealed class ShopItemBuyAdActionAction : ShopItemBuyAction
{
    public override void BuyItem(ShopItemConfig shopItemConfig) { }

    public override void BuyItem() => CreateActor(PlayerProfile.Instance.GeneralModel.AdDropObject);
}
