using Qel.Vo.UI.RewardAnimation;
using Step = Qel.Vo.AnalyticIAPFlowEvent.IAPFlowStep;

namespace Qel.Vo;

/// <summary>
/// Gives the goods of each purchase exactly once, even if the program ends in between. The goods and a record of the purchase are saved together; only
/// then is it confirmed to the store.
/// </summary>
public sealed class PendingPurchaseController(BuyProcessor buyProcessor, SaveListenerBase saveListener)
{
    const float SlowToast = .7f;

    static readonly List<StoreProduct> _pendingPurchases = [];

    static ShopModel Shop => PlayerProfile.Instance.ShopModel;

    /// <summary>Keeps a purchase until the player is in a place for its goods. The store may deliver it twice meanwhile.</summary>
    public static void AddPending(StoreProduct purchase)
    {
        if (!_pendingPurchases.Exists(waiting => (waiting.StoreSpecificId, waiting.TransactionId) == (purchase.StoreSpecificId, purchase.TransactionId))) _pendingPurchases.Add(purchase);
    }

    /// <summary>Completes a purchase that was just made. The screen is unlocked as soon as the goods are given.</summary>
    public async Task Complete(PurchaseResult purchase, Action applyDrop)
    {
        var flow = new AnalyticIAPFlowEvent(isRestore: false);
        try
        {
            await EndOfSave();
            Grant(purchase, applyDrop, flow);
        }
        finally { UIManager.Instance.Hide<ProcessLockWidget>(); }
        await Confirm([purchase], flow);
    }

    /// <summary>Completes purchases from earlier sessions, and those made where no goods could be given.</summary>
    public async Task CompletePending()
    {
        if (_pendingPurchases.Count == 0)
        {
            Log.Info("No pending purchases");
            return;
        }
        await EndOfSave();
        StoreProduct[] waiting = [.. _pendingPurchases];
        _pendingPurchases.Clear();
        var flow = new AnalyticIAPFlowEvent(isRestore: true);
        var known = waiting.ToLookup(Shop.PendingPurchaseModel.HavePendingPurchase);
        PurchaseResult[] granted = [.. known[false].Select(Find).Where(purchase => TryGrant(purchase, flow))];
        PurchaseResult[] given = [.. known[true].Select(Find), .. granted];
        if (given.Length == 0) return;
        await Confirm(given, flow);
        if (granted.Length == 0) return;
        InfoWidget.Tell("[purchase_restore_complete]", speed: SlowToast);
        ShowGoods(granted);
    }

    static PurchaseResult Find(StoreProduct purchase)
    {
        var row = ShopConfigsStorage.Instance.GetStoreConfigByPackageName(purchase.StoreSpecificId);
        return new(true, purchase) { ItemConfig = row, Offer = row?.Type == ShopItemConfig.ItemType.offer ? Shop.GetActiveOfferByPackageName(row.ShopItemId) : null };
    }

    static void ShowGoods(IEnumerable<PurchaseResult> granted)
    {
        if (AnimationBuilder.Instance is not { } flights) return;
        var things = granted.Where(purchase => purchase.ItemConfig is { DropId: not 0 })
            .SelectMany(purchase => DropConfigStorage.Instance.GetDropsByIdRaw(purchase.ItemConfig!.DropId))
            .Where(drop => drop.Event_type is not (GlobalEnums.EventType.camp_zone_unlock or GlobalEnums.EventType.user_bonus))
            .Select(drop => new AnimationInfo(drop.DropObject)).ToArray();
        if (things.Length > 0) flights.NewAnimationSequence().Append(flights.AnimateResources(things));
    }

    // When one purchase fails, it stays with the store and the others go on.
    bool TryGrant(PurchaseResult purchase, AnalyticIAPFlowEvent flow)
    {
        flow.Invoke(Step.StartRestore, purchase.ItemConfig);
        try
        {
            if (purchase.ItemConfig == null) Log.Error($"Cant find config for pedning purchase {purchase.Product!.StoreSpecificId} will be auto confirmed");
            else Grant(purchase, applyDrop: null, flow);
            return true;
        }
        catch (Exception e)
        {
            Log.Error(e);
            return false;
        }
    }

    // Waits for a running save, which could hold only part of the changes.
    async Task EndOfSave() => await Wait.Until(() => !saveListener.IsSaving);

    // Runs without a pause, so that no save holds only part of it.
    void Grant(PurchaseResult purchase, Action? applyDrop, AnalyticIAPFlowEvent flow)
    {
        using var together = new SaveBlockingTransaction();
        flow.Invoke(Step.StartDropProcess, purchase.ItemConfig);
        buyProcessor.StartProcessDrop(applyDrop, purchase.ItemConfig!);
        // The store may deliver a purchase long after the player's last touch.
        RemoteSaveManager.Instance?.RemoteSaveData?.NoteDeed();
        Shop.PendingPurchaseModel.AddPendingPurchase(purchase.Product!);
        flow.Invoke(Step.AfterDropProcess, purchase.ItemConfig);
    }

    async Task Confirm(IReadOnlyList<PurchaseResult> purchases, AnalyticIAPFlowEvent flow)
    {
        var (saves, before) = (RemoteSaveManager.Instance!, RemoteSaveManager.Instance!.SavedTimes);
        await saveListener.SaveAll();
        // When the save failed, tries again in the next place. If a later save included the goods, their record prevents a second delivery.
        if (saves.SavedTimes == before)
        {
            foreach (var purchase in purchases) AddPending(purchase.Product!);
            return;
        }
        flow.Invoke(Step.DropSaved, purchases.Count == 1 ? purchases[0].ItemConfig : null);
        foreach (var purchase in purchases)
        {
            ShopManager.PurchaseModule.MarkProductComplete(purchase.Product!);
            flow.Invoke(Step.PurchaseMarkedComplete, purchase.ItemConfig);
        }
        PurchaseValidator.ValidateAsync(purchases, flow.IsRestore, saveListener).Forget();
    }
}
