/*
 * Checks purchases with the validation service and lets ShopModel count those it accepts. The
 * public overload awaits the private one for each purchase in turn, with one shared event buffer,
 * and then starts a save. A purchase that fails is logged and skipped, because the private
 * overload catches its own exceptions.
 */
using Gaming.PurchaseValidator.Client.V1;
using Gaming.PurchaseValidator.Contracts.V1;
using Step = Qel.Vo.AnalyticIAPFlowEvent.IAPFlowStep;

namespace Qel.Vo;

/// <summary>Validates purchases after their goods were given. Only valid ones are counted, but goods are never taken back.</summary>
public static class PurchaseValidator
{
    /// <summary>Validates the purchases one by one, then reports and saves the results together.</summary>
    public static async Task ValidateAsync(IReadOnlyList<PurchaseResult> purchases, bool isRestore, SaveListenerBase saveListener)
    {
        // The buffer is disposed after the last purchase and before the save starts.
        using (var events = new AnalyticEventsPendingBuffer())
            foreach (var purchase in purchases) await ValidateAsync(purchase, isRestore, events);
        // Checked only after the awaits: the caller does not wait for this task, so the listener
        // may be gone by now.
        if (saveListener.IsAlive()) await saveListener.StartSaveProcess(true);
    }

    static async Task ValidateAsync(PurchaseResult purchase, bool isRestore, AnalyticEventsPendingBuffer events)
    {
        var (product, flow) = (purchase.Product!, new AnalyticIAPFlowEvent(isRestore: false));
        try
        {
            new AnalitycIapValidationEvent(purchase).Invoke();
            flow.Invoke(Step.PurchaseValidationStarted, purchase.ItemConfig);
            using var service = new PurchaseValidatorClient(RemoteSaveManager.URL);
            var answer = await service.ValidatePurchaseAsync(
                RemoteSaveManager.Instance?.UserInfo?.IdToken,
                new PurchaseInfo(product.Receipt, product.StoreSpecificId, product.LocalizedPrice, product.IsoCurrencyCode, product.LocalizedPrice));
            if (!answer.IsValid)
            {
                new AnalyticInvalidIapEvent(purchase).Invoke();
                // Lands in the catch below, so a refusal ends like a failed request: ApplyPurchase
                // is not reached.
                throw new InvalidOperationException("Validation success return not valid");
            }
            flow.Invoke(Step.PurchaseValidationSuccess, purchase.ItemConfig);
            // Set before ApplyPurchase, which receives this same object.
            purchase.IsSandbox = answer.IsSandbox;
            events.Add(PlayerProfile.Instance.ShopModel.ApplyPurchase(purchase, isRestore));
        }
        catch (Exception e)
        {
            flow.Invoke(Step.PurchaseValidationError, purchase.ItemConfig);
            Log.Warning($"ValidatePurchase {product.StoreSpecificId} error:{e.Message}");
        }
    }
}
