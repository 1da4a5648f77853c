using System.Globalization;
using System.Text.Json;
using Engine;
using LocalServices.Cloud;
using LocalServices.Windows;
using Qel.Vo;
using Qel.Vo.Configs;

namespace LocalServices.Store;

/// <summary>Replaces the platform's store. It asks, takes no money, and keeps a purchase until the game confirms its delivery.</summary>
public sealed class LocalStore(string folder) : IPlatformStore
{
    const string File = "purchases";

    readonly CloudFolder _files = new(folder);
    IStoreListener _listener = null!;

    public void Connect(IReadOnlyCollection<string> productIds, IStoreListener listener)
    {
        _listener = listener;
        if (productIds.Count == 0)
        {
            listener.OnInitializeFailed(InitializationFailureReason.NoProductsAvailable);
            return;
        }
        listener.OnInitialized(this);
        foreach (var purchase in Change(purchases => purchases.ToArray())) Deliver(purchase);
    }

    public StoreProduct? FindProduct(string productId)
    {
        if (ShopConfigsStorage.Instance.GetStoreConfigByPackageName(productId) is not { } row) return null;
        var price = row.DollarPrice - .01m;
        return new(productId, string.Create(CultureInfo.InvariantCulture, $"${price}"), price, "USD");
    }

    public void InitiatePurchase(StoreProduct product) => Sell(product).Forget();

    public void ConfirmPendingPurchase(StoreProduct purchase) => Change(purchases => purchases.RemoveAll(kept => kept.Id == purchase.TransactionId));

    // The name of the product in the question.
    static string NameOf(StoreProduct product)
    {
        var row = ShopConfigsStorage.Instance.GetStoreConfigByPackageName(product.StoreSpecificId)!;
        var name = ServiceWindow.Translate(row.item_name);
        return row.Type == ShopItemConfig.ItemType.pack ? $"{DropConfigStorage.Instance.GetDrop(row.DropId).Value} × {name}" : name;
    }

    // A receipt with the nested layers that real stores use.
    static string Receipt(Purchase purchase)
    {
        var json = JsonSerializer.Serialize(new { OrderId = purchase.Id, purchase.ProductId, PurchaseToken = $"{Guid.NewGuid():N}" });
        return JsonSerializer.Serialize(new { Store = "Local", TransactionID = purchase.Id, Payload = JsonSerializer.Serialize(new { Json = json }) });
    }

    async Task Sell(StoreProduct product)
    {
        if (!await ServiceWindow.Ask<bool>(answer => new PurchaseQuestion(NameOf(product), product, answer)))
        {
            _listener.OnPurchaseFailed(product, PurchaseFailureReason.UserCancelled);
            return;
        }
        var purchase = new Purchase($"{Guid.NewGuid():N}", product.StoreSpecificId);
        try
        {
            Change(purchases =>
            {
                purchases.Add(purchase);
                return purchase;
            });
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            _listener.OnPurchaseFailed(product, PurchaseFailureReason.Unknown);
            return;
        }
        Deliver(purchase);
    }

    void Deliver(Purchase purchase)
    {
        // The product may have left the table since, but a purchase is delivered all the same.
        var product = (FindProduct(purchase.ProductId) ?? new(purchase.ProductId, "", 0, "USD")) with { TransactionId = purchase.Id, Receipt = Receipt(purchase) };
        if (_listener.ProcessPurchase(product) == PurchaseProcessingResult.Complete) ConfirmPendingPurchase(product);
    }

    T Change<T>(Func<List<Purchase>, T> change) => _files.Change(File, change);

    sealed record Purchase(string Id, string ProductId);
}
