namespace KRV;

public static class AdvIdGettingModule
{
    /// <summary>Waits until the device has its advertising id, and then calls back.</summary>
    public static async Task GetAdvId(Action<string> onAdvIdGet)
    {
        ArgumentNullException.ThrowIfNull(onAdvIdGet);
        await Wait.Until(() => IDevice.Service is not { AdvertisingId: "" });
        if (IDevice.Service is { } device) onAdvIdGet(device.AdvertisingId);
    }
}
