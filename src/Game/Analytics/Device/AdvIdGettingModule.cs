namespace KRV;

public static class AdvIdGettingModule
{
    /// <summary>Some devices know their identifier only after a while.</summary>
    public static async Task GetAdvId(Action<string> onAdvIdGet)
    {
        ArgumentNullException.ThrowIfNull(onAdvIdGet);
        await Wait.Until(() => IDevice.Service is not { AdvertisingId: "" });
        if (IDevice.Service is { } device) onAdvIdGet(device.AdvertisingId);
    }
}
