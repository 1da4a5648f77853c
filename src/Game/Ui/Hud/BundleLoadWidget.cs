namespace Qel.Vo;

public sealed partial class BundleLoadWidget : Component
{
    public static BundleLoadWidget? Instance { get; private set; }

    public void SetBubbleActive(bool isActive) { }

    public void TryUpdateLoad() { }
}
