namespace Qel.Vo;

/// <summary>A purchase was not genuine.</summary>
public sealed class AnalyticInvalidIapEvent : AnalyticIAPEvent
{
    public AnalyticInvalidIapEvent(PurchaseResult purchaseResult) : base(purchaseResult, isRestore: false) => (EventName, EventTargetModule) = ("invalid_purchase", AnalyticModule.Firebase);
}
