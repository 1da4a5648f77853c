/*
 * Reports "invalid_purchase" to Firebase alone; as a derived type, it fails IsPurchaseEvents.
 */
namespace Qel.Vo;

public sealed class AnalyticInvalidIapEvent : AnalyticIAPEvent
{
    public AnalyticInvalidIapEvent(PurchaseResult purchaseResult) : base(purchaseResult, isRestore: false) => (EventName, EventTargetModule) = ("invalid_purchase", AnalyticModule.Firebase);
}
