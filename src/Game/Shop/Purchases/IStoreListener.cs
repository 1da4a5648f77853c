namespace Qel.Vo;

public interface IStoreListener
{
    void OnInitialized(IPlatformStore store);

    void OnInitializeFailed(InitializationFailureReason reason);

    /// <summary>Complete ends the purchase. Pending lets the store deliver it again until it is confirmed.</summary>
    PurchaseProcessingResult ProcessPurchase(StoreProduct purchase);

    void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason);
}

public enum InitializationFailureReason { PurchasingUnavailable, NoProductsAvailable }

public enum PurchaseProcessingResult { Complete, Pending }

public enum PurchaseFailureReason { UserCancelled, Unknown }
