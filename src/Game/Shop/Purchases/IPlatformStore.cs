namespace Qel.Vo;

/// <summary>Sells products for money, one purchase at a time.</summary>
public interface IPlatformStore
{
    /// <summary>Without one nothing is sold.</summary>
    static IPlatformStore? Service { get; set; }

    /// <summary>Tells the listener whether it succeeded, and then of each purchase that was never confirmed.</summary>
    void Connect(IReadOnlyCollection<string> productIds, IStoreListener listener);

    /// <summary>Nothing when it is not for sale.</summary>
    StoreProduct? FindProduct(string productId);

    /// <summary>Asks the player. The listener hears of one purchase, or of one failure.</summary>
    void InitiatePurchase(StoreProduct product);

    /// <summary>From now on the purchase is not delivered any more.</summary>
    void ConfirmPendingPurchase(StoreProduct purchase);
}
