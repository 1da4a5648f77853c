namespace Qel.Vo.Data;

[Serializable]
public sealed class ShopModel : IPlayerModel
{
    public int LastPlayDay = -1;
    int _purchasedDollars;
    int _totalPurchases;
    List<ShopModelItem> _shopModelItems = [];
    public List<OfferShopItem> ActiveOffers = [];
    public List<int> NotActiveOffers = [];
    PendingPurchaseModel? _pendingPurchaseModel;
    List<int> _pooledOffers = [];
    public List<DailyTabItemsInfo> DailyTabItems = [];

    public int PurchasedDollars => _purchasedDollars;
    public int TotalPurchases => _totalPurchases;
    public PendingPurchaseModel PendingPurchaseModel => _pendingPurchaseModel ??= new();
    public List<int> PooledOffers => _pooledOffers;

    public static List<OfferShopItem> FilterByGameActivity(List<OfferShopItem> offers) => offers;

    public static List<ShopItemConfig> FilterByGameActivity(List<ShopItemConfig> configs) => configs;

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }

    public ShopModelItem? GetShopModeItem(int shopItemId) => default;

    public bool IsExists(int shopItemId) => GetShopModeItem(shopItemId) != null;

    public void UnlockShopItem(int shopItemId) { }

    public void TryToUnlockShopItem(int shopItemID) { }

    public List<ShopModelItem> GetAllShopModelItems() => _shopModelItems;

    public void TryUpdateDailyShop(bool isForce) { }

    public bool IsComplete() => default;

    public OfferShopItem? GetActiveOffer(int shopItemId) => ActiveOffers.Find(offer => offer.ShopItemId == shopItemId);

    public OfferShopItem? GetActiveOfferByPackageName(int shopItemId) => default;

    public bool HaveOfferThreadActive(int threadId) => default;

    public void DeactivateOffer(int shopItemId) { }

    public void DeactivateOffer(OfferShopItem offer) { }

    public void TimeUpOffer(OfferShopItem activeOffer) { }

    public void RemoveOffer(int shopItemId) { }

    public void IncreaseTotalPurchases() { }

    public AnalyticEventsPendingBuffer ApplyPurchase(PurchaseResult purchaseResult, bool isRestore) => new();
}
