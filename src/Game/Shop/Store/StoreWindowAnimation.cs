namespace Qel.Vo.UI;

/// <summary>Turns the cards in while the window slides in.</summary>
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
