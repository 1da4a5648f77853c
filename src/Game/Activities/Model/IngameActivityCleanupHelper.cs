namespace Qel.Vo;

/// <summary>Clears what a finished trip leaves in the player's data: its level, zones, resources and purchases.</summary>
public static class IngameActivityCleanupHelper
{
    public static void CleanupIngameActivity(IngameActivityItem item) => CleanupIngameActivity(item.ActivityType);

    public static void CleanupIngameActivity(IngameActivityType activityType)
    {
        if (!ValidToClearEvent(activityType)) return;
        var (player, level) = (PlayerProfile.Instance, IngameActivityHelper.ToLevelId(activityType));
        player.ResourcesModel.InitializeIngameActivityResources(activityType);
        player.LevelsModel.RemoveLevelData(level);
        RemoteSaveManager.Instance?.ClearLevel(level);
        foreach (var zone in ZonesConfigStorage.Instance.GetIngameActivityZones(activityType)) player.CampModel.OpenedTileGroups.Remove(zone);
        foreach (var row in ShopConfigsStorage.Instance.GetAllItems(activityType, false))
            if (row.item_type == ShopItemConfig.ItemType.offer) player.ShopModel.RemoveOffer(row.shop_item_id);
            else if (player.ShopModel.GetShopModeItem(row.shop_item_id) is { } goods) goods.PurchaseCount = 0;
    }

    /// <summary>False for the camp, which must never be cleared.</summary>
    public static bool ValidToClearEvent(IngameActivityType activityType)
    {
        if (IngameActivityHelper.ToLevelId(activityType) != GameLevelManager.CampLevelID) return true;
        Log.Info(activityType == IngameActivityType.None ? "Try to cleanup none event type" : "Try to cleanup camp");
        return false;
    }
}
