namespace Qel.Vo;

/// <summary>Sent when the validation of a purchase starts.</summary>
public sealed class AnalitycIapValidationEvent : AnalyticIAPEvent
{
    public AnalitycIapValidationEvent(PurchaseResult purchaseResult) : base(purchaseResult, isRestore: false) => EventName = "purchase_validation_start";

    public override void TrimParams(Dictionary<string, object> parameters, AnalyticModule module) => parameters.Remove(TransactionId);
}
