namespace Qel.Vo;

/// <summary>A price was pressed.</summary>
public sealed class AnalyticPurchaseButtonEvent(ShopItemConfig item, StoreWindowArgs? windowArgs) : AnalyticEventBase("purchase_button_click")
{
    public override Dictionary<string, object> GetParams() => new()
    {
        ["sku"] = item.StorePackage,
        ["price"] = item.DollarPrice,
        ["total_value"] = PlayerProfile.Instance.ShopModel.PurchasedDollars,
        ["show_type"] = windowArgs is { IsAutoShow: false } ? "manual" : "auto",
    };
}
