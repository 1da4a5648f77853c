namespace Qel.Vo.ItemsBuy;

/// <summary>Sells eggs, nests, birds and the goods of the day.</summary>
public sealed class ShopItemBuyActorAction : ShopItemBuyAction
{
    public override void BuyItem(ShopItemConfig shopItemConfig)
    {
        var goods = DropStorage.GetDrop(shopItemConfig.drop_id).DropObject;
        CreateActor(goods);
        TellSpending(shopItemConfig, goods);
    }
}
