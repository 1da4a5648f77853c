namespace KRV;

public static class AndroidNativeTools
{
    public static bool CheckGoogleApiAvailability(bool showResolveDialog) => IDevice.Service?.CheckServices(showResolveDialog) ?? false;
}
