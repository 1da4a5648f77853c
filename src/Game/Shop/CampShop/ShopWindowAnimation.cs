namespace Qel.Vo.UI;

/// <summary>Shows the timer of the daily goods only while the window is not moving.</summary>
public sealed class ShopWindowAnimation : SideSlideAnimation
{
    internal SceneObject _infoPanel = null!;

    protected override IEnumerator<Wait> BeforeShow() => Show(false);

    protected override IEnumerator<Wait> AfterShow() => Show(ShopWindow.HasDailyShop);

    protected override IEnumerator<Wait> BeforeHide() => Show(false);

    IEnumerator<Wait> Show(bool isShown)
    {
        _infoPanel.Active = isShown;
        yield break;
    }
}
