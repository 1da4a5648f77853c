namespace Qel.Vo.Configs;

public sealed class ShopConfigsStorage : ConfigStorageBase<ShopConfigsStorage, ShopItemConfig>
{
    public const string UserGroupParam = "bundle_value";

    public override string DefaultConfigFileName => "shop_config";
    public override string OverrideName => "shop_config_override";

    public IEnumerable<ShopItemConfig> GetAllConfigs() => [];

    public List<ShopItemConfig>? GetItemsByType(ShopItemConfig.ItemType itemType) => default;

    public ShopItemConfig? GetItem(int shopItemId) => default;

    public int GetReadyToUnlockCount() => default;

    public IEnumerable<string> GetAllStoreBundles() => [];

    public IEnumerable<string> GetAllAndroidBundles() => GetAllStoreBundles();

    public IEnumerable<string> GetAllIOSBundles() => [];

    public ShopItemConfig? GetStoreConfigByPackageName(string packageName) => default;

    public List<ShopItemConfig> GetAllItems(IngameActivityType activityType, bool activityShopOnly) => [];
}
