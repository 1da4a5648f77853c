/*
 * Follows one purchase through its steps. Each call of Invoke with a step stores the step and the
 * shop row, then sends the event, and GetParams reads them back, so a call replaces what the
 * previous one reported.
 */
namespace Qel.Vo;

/// <summary>A step of a purchase. One instance is sent repeatedly, once for each step.</summary>
public sealed class AnalyticIAPFlowEvent(bool isRestore) : AnalyticEventBase("iap_flow")
{
    IAPFlowStep _step;
    ShopItemConfig? _item;

    public enum IAPFlowStep
    {
        ButtonPressed = 0,
        StartPurchase = 1,
        PurchaseResponse = 2,
        StartDropProcess = 3,
        AfterDropProcess = 4,
        DropSaved = 5,
        PurchaseMarkedComplete = 6,
        PurchaseValidationStarted = 7,
        PurchaseValidationSuccess = 8,
        PurchaseValidationError = 9,
        StartRestore = 10,
    }

    public bool IsRestore { get; } = isRestore;

    /// <summary>
    /// The fields must be set before the inherited Invoke, or the previous step would be reported.
    /// A null item leaves out the sku.
    /// </summary>
    public void Invoke(IAPFlowStep step, ShopItemConfig? item)
    {
        (_step, _item) = (step, item);
        Invoke();
    }

    public override Dictionary<string, object> GetParams() => base.GetParams().With("is_restoring", $"{IsRestore}").With("sku", _item?.StorePackage).With("step", _step);
}
