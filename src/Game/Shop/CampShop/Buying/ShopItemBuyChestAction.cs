namespace Qel.Vo.ItemsBuy;

/// <summary>Sells a chest filled with the goods of its row. When it comes in a bubble, it is filled only when it is opened.</summary>
public sealed class ShopItemBuyChestAction : ShopItemBuyAction
{
    public override void BuyItem(ShopItemConfig shopItemConfig)
    {
        var drops = DropStorage.GetDropsById(shopItemConfig.drop_id);
        var type = drops[0].ObjectIdAsStatic;
        if (CreateActor(type) is not { } chest) return;
        if (chest.Data is StaticSpawnerItemData record)
        {
            if (chest.GetActorComponent<OnTapChest>() != null) drops = DropStorage.GetDropsWithEachChance(shopItemConfig.drop_id);
            foreach (var drop in drops) record.AddToSpawn(drop.GetStaticsDropCount());
        }
        TellSpending(shopItemConfig, type);
    }
}
