using static Qel.Vo.ShopItemConfig.ItemType;

namespace Config.Tests;

public sealed class ShopTableTests
{
    static readonly ShopConfigsStorage _shop = ShopConfigsStorage.Instance;

    static ShopItemConfig Item(int id, ShopItemConfig.ItemType type, int group = 0, string android = "", string ios = "", string activity = "") => new()
    {
        shop_item_id = id, item_type = type, user_group = group, android_store_package = android, ios_store_package = ios,
        param_2 = activity == "" ? "" : ShopItemConfig.IngameActivityFilterParam, value_2 = activity,
    };

    [Fact]
    public void Products_are_found_whatever_the_group()
    {
        Tables.Fill(_shop, Item(1, eggs), Item(2, offer, android: "a"), Item(2, offer, group: 1, android: "b"), Item(3, pack, group: 2, ios: "c"));
        ConfigGroupStorageWrapper.CheatGroup = 1;
        try
        {
            Assert.Equal("b", _shop.GetItem(2)!.StorePackage);
            Assert.Null(_shop.GetItem(3));
            Assert.Equal(0, _shop.GetStoreConfigByPackageName("a")!.UserGroup);
            Assert.Equal([1, 2], _shop.GetAllConfigs().Select(item => item.ShopItemId));
            Assert.Equal(["a", "b"], _shop.GetAllStoreBundles());
            Assert.Equal(["c"], _shop.GetAllIOSBundles());
        }
        finally { ConfigGroupStorageWrapper.CheatGroup = -1; }
    }

    [Fact]
    public void An_activity_sells_its_own_goods()
    {
        Tables.Fill(_shop, Item(1, eggs), Item(2, pack, activity: "Madagascar"), Item(3, buildings, activity: "Madagascar"), Item(4, eggs, activity: "Atlantis"));
        Assert.Equal([2, 3], _shop.GetAllItems(IngameActivityType.Madagascar, false).Select(item => item.ShopItemId));
        Assert.Equal([3], _shop.GetAllItems(IngameActivityType.Madagascar, true).Select(item => item.ShopItemId));
        Assert.Equal([1, 4], _shop.GetItemsByType(eggs)!.Select(item => item.ShopItemId));
        Assert.Null(_shop.GetItemsByType(Undefined));
    }

    [Theory]
    [InlineData("window_type", "2", ShopItemConfig.OfferWindowType.Everywhere, false)]
    [InlineData("ad_enable", "", ShopItemConfig.OfferWindowType.Undefined, true)]
    public void Parameters_of_an_item(string name, string value, ShopItemConfig.OfferWindowType window, bool forVideos)
    {
        var item = new ShopItemConfig { param_6 = name, value_6 = value };
        Assert.Equal((window, forVideos), (item.OfferType, item.IsAdEnable));
    }
}
