namespace Qel.Vo;

/// <summary>Sells products for money, one purchase at a time.</summary>
public interface IPlatformStore
{
    /// <summary>Null when the platform has no store. Then nothing is sold.</summary>
    static IPlatformStore? Service { get; set; }

    /// <summary>Tells the listener whether the connection succeeded, and then delivers all unconfirmed purchases.</summary>
    void Connect(IReadOnlyCollection<string> productIds, IStoreListener listener);

    /// <summary>Null when the product is not for sale.</summary>
    StoreProduct? FindProduct(string productId);

    /// <summary>Asks the player to pay. The listener gets one purchase or one failure.</summary>
    void InitiatePurchase(StoreProduct product);

    /// <summary>Confirms a purchase, so that the store does not deliver it again.</summary>
    void ConfirmPendingPurchase(StoreProduct purchase);
}
