namespace Qel.Vo.Data;

/// <summary>Records of purchases whose goods are given but which are not confirmed to the store yet.</summary>
[Serializable]
public sealed class PendingPurchaseModel
{
    // The product and transaction ids, so that another purchase of the same product is not taken for this one.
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
