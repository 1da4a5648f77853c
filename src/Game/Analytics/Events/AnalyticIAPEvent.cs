/*
 * Describes a purchase or a restore, and serves as base for other outcomes of a purchase. The
 * product, shop row and offer are fixed at construction, while times, camp progress and total
 * spending are read when GetParams runs. EventName is both what is sent and what IsPurchase tests,
 * so renaming an event also changes whether it counts as a purchase.
 */
using Qel.Vo.Tools;

namespace Qel.Vo;

/// <summary>A purchase or a step of it. The price is included only when there is a product.</summary>
public class AnalyticIAPEvent(PurchaseResult purchaseResult, bool isRestore) : AnalyticEventBase(isRestore ? "purchase_restore" : "purchase")
{
    // Names that the analytics service requires.
    public const string Currency = "currency", Value = "value", TransactionId = "transaction_id", Items = "items";

    /// <summary>
    /// Found at construction, so the details can still be sent if the offer ends before GetParams
    /// runs. Null for rows that are not offers.
    /// </summary>
    readonly OfferShopItem? _offer = purchaseResult.ItemConfig is { Type: ShopItemConfig.ItemType.offer } row ? purchaseResult.Offer ?? FindCurOffer(row) : null;

    public StoreProduct? PurchasedProduct { get; } = purchaseResult.Product;
    public ShopItemConfig? ItemConfig { get; } = purchaseResult.ItemConfig;
    public string SKU => ItemConfig is { StorePackage: { Length: > 0 } sku } ? sku : "dummy";
    /// <summary>
    /// False for a restore, and for derived events that replace the name.
    /// </summary>
    public bool IsPurchase => EventName is "purchase" or "purchase_test";

    public bool IsTestPurchase
    {
        get;
        set
        {
            // Only true changes the name; setting false leaves it as it is.
            field = value;
            if (value) EventName = "purchase_test";
        }
    }

    /// <summary>True for the purchase itself, false for the events of its steps, which are derived classes.</summary>
    public static bool IsPurchaseEvents(AnalyticEventBase analyticEvent) => analyticEvent?.GetType() == typeof(AnalyticIAPEvent);

    public override Dictionary<string, object> GetParams()
    {
        var told = base.GetParams().With("sku", SKU);
        // ItemConfig cannot be null here, because _offer is set only from a row that matched.
        if (_offer != null)
            told.With("time", (TimeController.Timestamp - _offer.StartTimestamp) / TimeController.Seconds).With("duration", ItemConfig!.ItemLifetime / TimeController.Seconds).With("shows", _offer.ShowsCount);
        if (PurchasedProduct is { } product)
        {
            told.With(Currency, product.IsoCurrencyCode).With(Value, (double)product.LocalizedPrice);
            if (ProductExtension.GetOrderId(product) is { Length: > 0 } order) told[TransactionId] = order;
        }
        return told.AddCampProgress().With("total_value", PlayerProfile.Instance.ShopModel.PurchasedDollars);
    }

    static OfferShopItem? FindCurOffer(ShopItemConfig row) =>
        PlayerProfile.Instance.ShopModel is var shop ? shop.GetActiveOffer(row.ShopItemId) ?? shop.GetActiveOfferByPackageName(row.ShopItemId) : null;
}
