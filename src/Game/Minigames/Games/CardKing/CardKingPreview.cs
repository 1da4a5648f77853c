using Minigames.Api;

namespace CardKingGame;

/// <summary>Turns over two random cards now and then, until the game begins.</summary>
public sealed class CardKingPreview : MinigamePreview
{
    const float LookSeconds = 1.2f, LastSeconds = 3;

    readonly CardView[] _cards;

    internal CardKingPreview(CardView[] cards, params SceneObject[] hidden) : base(hidden) => _cards = cards;

    protected override void OnEnabled() => Run(Demonstrate());

    protected override void OnDisabled()
    {
        foreach (var card in _cards) card.Lie(isUp: true);
    }

    IEnumerator<Wait> Demonstrate()
    {
        yield return Wait.RealSeconds(LookSeconds);
        foreach (var card in _cards) card.Turn(isUp: false);
        yield return Wait.RealSeconds(LookSeconds);
        while (_selector is { EventConfig.Delay: > LastSeconds })
        {
            CardView[] pair = [Chance.Of(_cards[..(_cards.Length / 2)]), Chance.Of(_cards[(_cards.Length / 2)..])];
            foreach (var card in pair) yield return card.Turn(isUp: true);
            yield return Wait.RealSeconds(LookSeconds);
            foreach (var card in pair) yield return card.Turn(isUp: false);
        }
    }
}
