namespace Qel.Vo;

/// <summary>Keeps the connection to the store from the start to the end of the program.</summary>
public static class ShopManager
{
    const int MostTries = 3;

    public static RealPurchaseModule PurchaseModule { get; private set; } = new();

    /// <summary>Purchases of earlier runs are delivered meanwhile, so the player must be known. Without a store the game goes on.</summary>
    public static async Task Init()
    {
        PurchaseModule = new();
        if (IPlatformStore.Service == null || NetworkManager.Instance is { IsInternetReachable: false }) return;
        for (var tries = 0; tries < MostTries && !PurchaseModule.IsInitialized; tries++) await PurchaseModule.Initialize();
        if (!PurchaseModule.IsInitialized) Log.Error("Cant initialize store");
        PlayerProfile.Instance.ShopModel.PendingPurchaseModel.LogAllPendings();
    }
}
