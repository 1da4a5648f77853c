namespace Qel.Vo;

public static class BundlesHelper
{
    /// <summary>Asked before a place is opened. When its art is missing, loading begins and the player sees how far it is.</summary>
    public static bool IsNeededBundleLoaded(BundleInfo bundleInfo, out LoadBundleInfoPopup.LoadBundleInfoPopupArg? loadWindowArg)
    {
        loadWindowArg = null;
        if (BundleManager.IsCached(bundleInfo)) return true;
        if (BundleManager.TryGetCurLoading(out var curLoading)) BundleLoadWidget.Instance?.SetBubbleActive(true);
        else
        {
            BundleManager.CacheBundle(bundleInfo);
            if (BundleManager.IsCached(bundleInfo)) return true;
            BundleManager.TryGetCurLoading(out curLoading);
        }
        if (curLoading == null || UIManager.Instance.IsWindowShown<LoadBundleInfoPopup>()) return false;
        loadWindowArg = new(bundleInfo) { BundleState = curLoading };
        UIManager.Instance.Show<LoadBundleInfoPopup>(loadWindowArg);
        return false;
    }
}
