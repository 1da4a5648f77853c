namespace Qel.Vo;

public class AnalyticIAPEvent(PurchaseResult purchaseResult, bool isRestore) : AnalyticEventBase(isRestore ? "purchase_restore" : "purchase")
{
    public PurchaseResult PurchaseResult { get; } = purchaseResult;
    public bool IsTestPurchase { get; set; }
}
