namespace KRV;

public static class AndroidNativeTools
{
    /// <summary>Shows a message in a window of the system.</summary>
    public static async Task ShowAlertMessage(string title, string text, Action? callback)
    {
        if (IDevice.Service is not { } device) return;
        await device.ShowMessage(title, text);
        callback?.Invoke();
    }

    public static bool CheckGoogleApiAvailability(bool showResolveDialog) => IDevice.Service?.CheckServices(showResolveDialog) ?? false;
}
