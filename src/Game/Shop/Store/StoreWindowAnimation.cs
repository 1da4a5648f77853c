namespace Qel.Vo.UI;

/// <summary>The cards turn over while the window settles.</summary>
public sealed class StoreWindowAnimation : SideSlideAnimation
{
    internal StoreWindow _window = null!;

    protected override IEnumerator<Wait> BeforeShow()
    {
        _window.Cover();
        Run(TurnCards());
        yield break;
    }

    IEnumerator<Wait> TurnCards()
    {
        yield return Wait.RealSeconds(AnimTime / 3);
        yield return Wait.For(_window.CardsFlipping(isShowing: true));
    }
}
