namespace KRV;

/// <summary>Wraps the functions of the device with values for when there is none.</summary>
public static class NativeUtilities
{
    /// <summary>Replaces the advertising id when the player has limited ad tracking.</summary>
    public const string ADV_EMPTY = "00000000-0000-0000-0000-000000000000";

    /// <summary>Replaces the advertising id when there is none.</summary>
    public const string ADV_EMPTY_BY_REASON = "00000000-0000-0000-0000-000000000001";

    /// <summary>Completes when the player has closed the page.</summary>
    public static Task ShowInternalBrowser(Uri address) => IDevice.Service?.ShowPage(address) ?? Task.CompletedTask;

    /// <summary>Language and country, such as en_US.</summary>
    public static string getCurrentLocaleISOCode()
    {
        var parts = LocalizationManager.CurrentSystemLocalization.Split('-');
        return $"{parts[0]}_{(parts.Length > 1 ? parts[^1] : "")}";
    }

    public static (string Id, bool IsLimited) RequestUserAdId() => IDevice.Service switch
    {
        null or { AdvertisingId: "" } => (ADV_EMPTY_BY_REASON, false),
        { IsAdTrackingLimited: true } => (ADV_EMPTY, true),
        var device => (device.AdvertisingId, false),
    };
}
