namespace Qel.Vo;

/// <summary>Holds the connection to the store for the whole run of the program.</summary>
public static class ShopManager
{
    const int MostTries = 3;

    public static RealPurchaseModule PurchaseModule { get; private set; } = new();

    /// <summary>Connects to the store, after the player was loaded, since unconfirmed purchases arrive meanwhile. Without a store the game goes on.</summary>
    public static async Task Init()
    {
        PurchaseModule = new();
        if (IPlatformStore.Service == null || NetworkManager.Instance is { IsInternetReachable: false }) return;
        for (var tries = 0; tries < MostTries && !PurchaseModule.IsInitialized; tries++) await PurchaseModule.Initialize();
        if (!PurchaseModule.IsInitialized) Log.Error("Cant initialize store");
        PlayerProfile.Instance.ShopModel.PendingPurchaseModel.LogAllPendings();
    }
}
