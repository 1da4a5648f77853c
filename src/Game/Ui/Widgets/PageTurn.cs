namespace Qel.Vo.UI;

/// <summary>Lets the cards of a newly opened page appear one after the other.</summary>
static class PageTurn
{
    const string Coming = "page turn";
    const float Every = .04f, Seconds = .2f;

    internal static void Play(IEnumerable<Component> cards)
    {
        Tween.KillAll(Coming, complete: true);
        foreach (var (place, card) in cards.Index())
        {
            card.Object.Scale = default;
            card.ScaleTo(1, Seconds).Delay(place * Every).Unscaled().Id(Coming);
        }
    }
}
