/*
 * Reports a pressed price with its sku, the total spending and camp progress, and the offer's
 * details if one is active for the item.
 */
namespace Qel.Vo;

/// <summary>Sent when the player presses a price.</summary>
public sealed class AnalyticPurchaseButtonEvent(ShopItemConfig item, StoreWindowArgs? windowArgs) : AnalyticEventBase("purchase_button_click")
{
    static ShopModel Shop => PlayerProfile.Instance.ShopModel;

    /// <summary>
    /// Without windowArgs, show_type is "auto"; only arguments with IsAutoShow false give "manual".
    /// </summary>
    public override Dictionary<string, object> GetParams() => base.GetParams()
        .With("sku", item.StorePackage).With("price", item.DollarPrice).AddOffer(Shop.GetActiveOffer(item.ShopItemId))
        .AddCampProgress().With("total_value", Shop.PurchasedDollars).With("show_type", windowArgs is { IsAutoShow: false } ? "manual" : "auto");
}
