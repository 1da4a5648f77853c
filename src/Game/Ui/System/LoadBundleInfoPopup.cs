namespace Qel.Vo;

[Window("Ui/LoadBundleInfoPopup", WindowType.Window, 0)]
public sealed partial class LoadBundleInfoPopup : Window
{
    public sealed class LoadBundleInfoPopupArg(BundleInfo bundleInfo) : IWindowArgs
    {
        public BundleInfo BundleInfo { get; } = bundleInfo;
        public BundleManager.BundleState? BundleState { get; set; }
        public Action? OnFinishAction { get; set; }
        public bool IsButtonsAvtive { get; set; }
        public bool ActivateAllowStateOnStart { get; set; }
    }
}
