namespace Qel.Vo;

/// <summary>The game's connection to the store. It knows the prices and starts purchases one at a time, but gives no goods.</summary>
public sealed class RealPurchaseModule : IStoreListener
{
    const float SlowToast = .7f;

    IPlatformStore? _store;
    TaskCompletionSource _initializationWaiter = new();
    (string ProductId, TaskCompletionSource<PurchaseResult> Result)? _purchaseProcess;

    /// <summary>Raised when the store is connected and prices are known.</summary>
    public event Action? OnInitializedEvent;

    public bool IsInitialized => _store != null;
    public bool IsPurchasing => _purchaseProcess != null;

    static PendingPurchaseModel Granted => PlayerProfile.Instance.ShopModel.PendingPurchaseModel;

    /// <summary>Completes when the store has answered, also when the connection failed.</summary>
    public Task Initialize() => IsInitialized ? Task.CompletedTask : InitializePurchasing();

    public StoreProduct? GetProduct(string productId) => productId == "" ? null : _store?.FindProduct(productId);

    /// <summary>The price in the player's currency. In dollars when the store has no price.</summary>
    public string GetPriceString(ShopItemConfig config) => GetProduct(config.StorePackage)?.PriceString is { Length: > 0 } price ? price : $"{config.DollarPrice - 1}.99$";

    /// <summary>Completes when the player has paid or the purchase has failed.</summary>
    public Task<PurchaseResult> StartPurchase(ShopItemConfig config)
    {
        if (!IsInitialized)
        {
            InitializePurchasing().Forget();
            Log.Info("BuyProductID FAIL. Not initialized.");
        }
        else if (GetProduct(config.StorePackage) is { } product)
        {
            var result = new TaskCompletionSource<PurchaseResult>();
            _purchaseProcess = (product.StoreSpecificId, result);
            Log.Info($"Purchasing product asychronously: '{product.StoreSpecificId}'");
            _store!.InitiatePurchase(product);
            return result.Task;
        }
        else Log.Info("BuyProductID: FAIL. Not purchasing product, either is not found or is not available for purchase");
        return Task.FromResult(new PurchaseResult(false, null));
    }

    /// <summary>Confirms a purchase to the store, after its goods were given and saved.</summary>
    public void MarkProductComplete(StoreProduct purchase)
    {
        Granted.RemovePending(purchase);
        _store?.ConfirmPendingPurchase(purchase);
        Log.Info($"Purchase complete {purchase.StoreSpecificId}");
    }

    public void OnInitialized(IPlatformStore store)
    {
        Log.Info("OnInitialized: PASS");
        _store = store;
        OnInitializedEvent?.Invoke();
        _initializationWaiter.TrySetResult();
    }

    public void OnInitializeFailed(InitializationFailureReason reason)
    {
        _initializationWaiter.TrySetResult();
        Log.Warning(reason == InitializationFailureReason.NoProductsAvailable
            ? $"OnInitializeFailed InitializationFailureReason.NoProductsAvailable Config products {ShopConfigsStorage.Instance.GetAllStoreBundles().Count()}"
            : $"OnInitializeFailed InitializationFailureReason:{reason}");
    }

    /// <summary>Takes a purchase from the store. Those that StartPurchase is not waiting for are given to the player in the camp.</summary>
    public PurchaseProcessingResult ProcessPurchase(StoreProduct purchase)
    {
        if (_purchaseProcess?.ProductId == purchase.StoreSpecificId)
        {
            Log.Info($"Process purchase {purchase.StoreSpecificId}");
            CompletePurchaseProcess(new(true, purchase));
            return PurchaseProcessingResult.Pending;
        }
        Log.Info($"Purchase {purchase.StoreSpecificId} store in pending");
        if (Granted.HavePendingPurchase(purchase))
        {
            Log.Warning("Pending purchase already owned");
            Granted.RemovePending(purchase);
            return PurchaseProcessingResult.Complete;
        }
        PendingPurchaseController.AddPending(purchase);
        return PurchaseProcessingResult.Pending;
    }

    public void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason)
    {
        var result = new PurchaseResult(false, product) { ItemConfig = ShopConfigsStorage.Instance.GetStoreConfigByPackageName(product.StoreSpecificId) };
        UIManager.Instance.Hide<ProcessLockWidget>();
        if (reason == PurchaseFailureReason.UserCancelled) new AnalyticIapCancelledEvent(result).Invoke();
        else
        {
            Log.Error($"OnPurchaseFailed: FAIL. Product: '{product.StoreSpecificId}', PurchaseFailureReason: {reason}");
            InfoWidget.Warn("[purchase_error]", speed: SlowToast);
        }
        CompletePurchaseProcess(result);
    }

    Task InitializePurchasing()
    {
        _initializationWaiter = new();
        if (IPlatformStore.Service is { } service) service.Connect([.. ShopConfigsStorage.Instance.GetAllStoreBundles().Distinct()], this);
        else OnInitializeFailed(InitializationFailureReason.PurchasingUnavailable);
        return _initializationWaiter.Task;
    }

    // Clears the process first, since its caller may start the next purchase at once.
    void CompletePurchaseProcess(PurchaseResult result)
    {
        var waiting = _purchaseProcess;
        _purchaseProcess = null;
        waiting?.Result.TrySetResult(result);
    }
}
