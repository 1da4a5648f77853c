/*
 * Carries the outcome of one purchase attempt from the store to the code that grants, confirms and
 * validates it. Product is null when no purchase could be started.
 */
namespace Qel.Vo;

public sealed class PurchaseResult(bool isSuccess, StoreProduct? product)
{
    public StoreProduct? Product { get; } = product;
    public bool IsSuccess { get; } = isSuccess;
    public ShopItemConfig? ItemConfig { get; set; }
    public bool IsSandbox { get; set; }
    public OfferShopItem? Offer { get; set; }

    public override string ToString() => $"PurchaseResult {Product?.StoreSpecificId} {IsSuccess}";
}
