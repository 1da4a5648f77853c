using ItemType = Qel.Vo.ShopItemConfig.ItemType;

namespace Qel.Vo.Configs;

public sealed class ShopConfigsStorage : ConfigStorageBase<ShopConfigsStorage, ShopItemConfig>
{
    public const string UserGroupParam = "bundle_value";

    ConfigGroupStorage<ShopItemConfig> _configGroups = new();

    public override string DefaultConfigFileName => "shop_config";
    public override string OverrideName => "shop_config_override";

    public override void LoadConfigData(ConfigFilesLoadingLocator locator)
    {
        base.LoadConfigData(locator);
        Keep(row => row.IsSound);
        _configGroups = Data.ByUserGroup(UserGroupParam);
    }

    /// <summary>Empty when the table has no rows, so that the game runs without a shop.</summary>
    public IEnumerable<ShopItemConfig> GetAllConfigs() => Data.Length == 0 ? [] : _configGroups.GetGroupConfigsFirebase();

    public List<ShopItemConfig>? GetItemsByType(ItemType itemType) =>
        itemType == ItemType.Undefined ? null : [.. GetAllConfigs().Where(item => item.item_type == itemType)];

    public ShopItemConfig? GetItem(int shopItemId) => GetAllConfigs().FirstOrDefault(item => item.shop_item_id == shopItemId);

    // Store products are listed for all user groups, because a player may have bought one while in another group.
    public IEnumerable<string> GetAllStoreBundles() => Data.Select(item => item.android_store_package).Where(HasText);

    public IEnumerable<string> GetAllAndroidBundles() => GetAllStoreBundles();

    public IEnumerable<string> GetAllIOSBundles() => Data.Select(item => item.ios_store_package).Where(HasText);

    public ShopItemConfig? GetStoreConfigByPackageName(string packageName) => Array.Find(Data, item => item.android_store_package == packageName);

    public List<ShopItemConfig> GetAllItems(IngameActivityType activityType, bool activityShopOnly) =>
    [
        .. Data.Where(item => item.Params.GetParam(ShopItemConfig.IngameActivityFilterParam) is { } filter
            && filter.GetEnumValue<IngameActivityType>() == activityType && (item.IsShopItem || !activityShopOnly)),
    ];

    static bool HasText(string? text) => !string.IsNullOrEmpty(text);
}
