using System.Text.Json.Serialization;

namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class ShopItemConfig : IGroupConfig
{
    public const string ShowDelay = "show_delay";
    public const string AdEnableParamName = "ad_enable";
    public const string IngameActivityFilterParam = "ingame_activity_filter";

    public enum ItemType { Undefined, eggs, chests, buildings, offer, daily, pack, infinite_energy, IngameActivity, ingame_activity_pass, daily_ad }

    public enum OfferWindowType { Undefined = -1, Shop, Popup, Everywhere }

    public int user_group;
    public string item_description = "";
    public string item_name = "";
    public string android_store_package = "";
    public string ios_store_package = "";
    public int shop_item_id;
    public ResourceType currency;
    public int price;
    public int price_step;
    public int level_to_unlock;
    public int thread;
    public ItemType item_type;
    public int drop_id;
    public int item_lifetime;
    public int dollar_price;
    public string template_tag = "";
    public string benefit = "";
    public string ico_template = "";
    public float discount_ratio;
    public string param_1 = "", value_1 = "";
    public string param_2 = "", value_2 = "";
    public string param_3 = "", value_3 = "";
    public string param_4 = "", value_4 = "";
    public string param_5 = "", value_5 = "";
    public string param_6 = "", value_6 = "";

    public ConfigParams Params => field ??= new(
    [
        (param_1, value_1), (param_2, value_2), (param_3, value_3),
        (param_4, value_4), (param_5, value_5), (param_6, value_6),
    ]);

    public int UserGroup => user_group;
    public int ItemId => shop_item_id;
    public int ShopItemId => shop_item_id;
    public string StorePackage => android_store_package;
    public string AndroidStorePackage => android_store_package;
    public string IOSStorePackage => ios_store_package;
    public ItemType Type => item_type;
    [JsonIgnore] public ResourceType Currency => currency;
    [JsonIgnore] public int Price => price;
    public int PriceStep => price_step;
    public int LevelToUnlock => level_to_unlock;
    [JsonIgnore] public int Thread => thread;
    public int DropId => drop_id;
    public int ItemLifetime => item_lifetime;
    public int DollarPrice => dollar_price;
    public float DiscountRatio => discount_ratio;

    public bool IsAdEnable => Params.HaveParam(AdEnableParamName);
    public OfferWindowType OfferType => Params.GetParam("window_type") is { } type ? (OfferWindowType)type.IntValue : OfferWindowType.Undefined;
    public bool IsReadyToUnlock => PlayerProfile.Instance.ShopModel.GetShopModeItem(shop_item_id) is { Unlocked: false };
    public int TotalPrice => price + (PlayerProfile.Instance.ShopModel.GetShopModeItem(shop_item_id)?.PurchaseCount ?? 0) * price_step;
    public bool IsLevelReached => PlayerProfile.Instance.ExperienceModel.CurLevel >= level_to_unlock;

    /// <summary>False with a price below 0, for a trip that this version does not know, or with a text where the shop reads a number.</summary>
    internal bool IsSound => price >= 0 && price_step >= 0 && Params.All.All(param => param.Key switch
    {
        IngameActivityFilterParam => Enum.TryParse<IngameActivityType>(param.Value.StringValue, out _),
        "count" or "window_type" or "prime_zone_id" or "related_offer" => IsNumber(param.Value),
        var name => !name.StartsWith("condition_", StringComparison.Ordinal) || IsNumber(param.Value),
    });

    /// <summary>False when the drop table has no rows for the item, which is then not for sale. Land and tickets need none.</summary>
    public bool HasDrops => drop_id == 0 || DropConfigStorage.Instance.GetDropsByIdRaw(drop_id).Count > 0;

    /// <summary>The object type that the item puts on the field, or Undefined without drops. The drop row of a chest names the chest by its object id.</summary>
    public Enum GetGoods() => DropConfigStorage.Instance.GetDropsByIdRaw(drop_id) is not [var first, ..] ? ActorStaticType.Undefined
        : item_type == ItemType.chests ? first.ObjectIdAsStatic
        : DropConfigStorage.Instance.GetDrop(drop_id).DropObject;

    public bool IsShopItem => item_type is ItemType.eggs or ItemType.chests or ItemType.buildings;

    static bool IsNumber(ConfigParam param) => int.TryParse(param.StringValue, CultureInfo.InvariantCulture, out _);
}
