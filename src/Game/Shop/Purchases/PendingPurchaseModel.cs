namespace Qel.Vo.Data;

/// <summary>Purchases whose goods were given but which the store has not confirmed.</summary>
[Serializable]
public sealed class PendingPurchaseModel
{
    // The product, and the purchase of it: the next one of the same product must not be taken for it.
    List<string> _pendingPurchase = [];

    public void AddPendingPurchase(StoreProduct purchase)
    {
        if (!HavePendingPurchase(purchase)) _pendingPurchase.Add(Name(purchase));
    }

    public bool HavePendingPurchase(StoreProduct purchase) => _pendingPurchase.Contains(Name(purchase));

    public void RemovePending(StoreProduct purchase) => _pendingPurchase.Remove(Name(purchase));

    public void LogAllPendings()
    {
        foreach (var id in _pendingPurchase) Log.Info($"Purchase store as pending {id}");
    }

    static string Name(StoreProduct purchase) => $"{purchase.StoreSpecificId} {purchase.TransactionId}".TrimEnd();
}
