/*
 * Takes a purchase from the press of the buy button to the handover of the goods. OnCreated
 * connects the button and price label, if the derived constructor made them. A press runs Buy,
 * which checks the offer, the network and any running purchase, then lets Pay ask the store and
 * passes a paid result to PendingPurchaseController. The screen lock spans both steps: Pay shows
 * it, and after a success Complete hides it.
 */
using Step = Qel.Vo.AnalyticIAPFlowEvent.IAPFlowStep;

namespace Qel.Vo.UI;

/// <summary>Sells a row of the shop for money.</summary>
public abstract class StoreItemBase(ShopItemConfig? row) : Component
{
    [Inject] internal PendingPurchaseController _purchases = null!;
    internal ButtonWidget? _buyButton;
    internal Text? _price;
    StoreWindowArgs? _windowArgs;

    /// <summary>True while the player is asked to pay.</summary>
    public static bool HaveBuyInProcess => ShopManager.PurchaseModule.IsPurchasing;

    public ShopItemConfig? ItemConfig { get; } = row;

    static ShopModel Shop => PlayerProfile.Instance.ShopModel;

    public void SetStoreWindowArgs(StoreWindowArgs? args) => _windowArgs = args;

    protected virtual void OnBuyPressed() => Buy().Forget();

    /// <summary>Called when the goods are given, to animate them.</summary>
    protected virtual void ApplyDrop() { }

    protected virtual void OnUpdatePrice()
    {
        // Works before the store has answered too: a DollarPrice of 5 then gives "4.99$". The
        // OnInitializedEvent handler replaces it once real prices are known.
        if (ItemConfig is { } row) _price?.Content = ShopManager.PurchaseModule.GetPriceString(row);
    }

    protected override void OnCreated()
    {
        _buyButton?.Click += OnBuyPressed;
        ShopManager.PurchaseModule.OnInitializedEvent += OnUpdatePrice;
        OnUpdatePrice();
    }

    protected override void OnDestroyed() => ShopManager.PurchaseModule.OnInitializedEvent -= OnUpdatePrice;

    async Task Buy()
    {
        if (ItemConfig is not { } row) return;
        // Read before paying, so that the result carries the offer that was active at the press,
        // even if it ends meanwhile.
        var offer = Shop.GetActiveOffer(row.ShopItemId);
        if (row.Type == ShopItemConfig.ItemType.offer && offer == null) return;
        if (NetworkManager.Instance?.TryShowNetworkError(NetworkErrorPopupType.InternetConnectionError) == true) return;
        // Pay reaches StartPurchase without a pause, so a second press already finds the first
        // purchase here.
        if (HaveBuyInProcess)
        {
            Log.Info("Buy already in process");
            return;
        }
        if (await Pay(row) is not { IsSuccess: true } paid) return;
        (paid.ItemConfig, paid.Offer) = (row, offer);
        await _purchases.Complete(paid, ApplyDrop);
    }

    // Locks the screen until the goods are given or the purchase has failed.
    async Task<PurchaseResult?> Pay(ShopItemConfig row)
    {
        var (flow, result) = (new AnalyticIAPFlowEvent(isRestore: false), default(PurchaseResult));
        new AnalyticPurchaseButtonEvent(row, _windowArgs).Invoke();
        flow.Invoke(Step.ButtonPressed, row);
        UIManager.Instance.Show<ProcessLockWidget>(new ProcessLockWidget.ProcessLockWidgetArgs { Text = LocalizationManager.Instance.Translate("[purchase_processing]") });
        try
        {
            flow.Invoke(Step.StartPurchase, row);
            result = await ShopManager.PurchaseModule.StartPurchase(row);
            flow.Invoke(Step.PurchaseResponse, row);
            return result;
        }
        finally
        {
            // After a success the lock stays for Complete to hide. The result is still null when
            // StartPurchase throws, so the lock is removed then as well.
            if (result is not { IsSuccess: true }) UIManager.Instance.Hide<ProcessLockWidget>();
        }
    }
}
