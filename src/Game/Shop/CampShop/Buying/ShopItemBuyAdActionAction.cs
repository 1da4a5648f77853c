namespace Qel.Vo.ItemsBuy;

/// <summary>Gives the day's gift for watching an ad.</summary>
public sealed class ShopItemBuyAdActionAction : ShopItemBuyAction
{
    public override void BuyItem(ShopItemConfig shopItemConfig) { }

    public override void BuyItem() => CreateActor(PlayerProfile.Instance.GeneralModel.AdDropObject);
}
