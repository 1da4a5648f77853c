namespace Qel.Vo;

public static class BundlesHelper
{
    /// <summary>Returns whether a place can be opened. When its art is missing, starts the download and shows the progress.</summary>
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
