/*
 * Reports "purchase_cancel" from a new result that carries over only the shop row.
 */
namespace Qel.Vo;

public sealed class AnalyticIapCancelledEvent : AnalyticIAPEvent
{
    public AnalyticIapCancelledEvent(PurchaseResult purchaseResult) : base(new(false, null) { ItemConfig = purchaseResult.ItemConfig }, isRestore: false) => EventName = "purchase_cancel";
}
