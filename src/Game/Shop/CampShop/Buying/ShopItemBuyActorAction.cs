namespace Qel.Vo.ItemsBuy;

/// <summary>An egg, a nest, a bird, or whatever the shop has today.</summary>
public sealed class ShopItemBuyActorAction : ShopItemBuyAction
{
    public override void BuyItem(ShopItemConfig shopItemConfig)
    {
        var goods = DropStorage.GetDrop(shopItemConfig.drop_id).DropObject;
        CreateActor(goods);
        TellSpending(shopItemConfig, goods);
    }
}
