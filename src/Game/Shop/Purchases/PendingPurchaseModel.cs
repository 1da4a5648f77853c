namespace Qel.Vo.Data;

/// <summary>Products whose goods were given but whose purchase the store has not confirmed.</summary>
[Serializable]
public sealed class PendingPurchaseModel
{
    List<string> _pendingPurchase = [];

    public void LogAllPendings() { }
}
