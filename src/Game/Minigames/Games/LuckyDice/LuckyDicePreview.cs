using Minigames.Api;
using MiniGames.UI;

namespace Minigames.Games.lucky_dice.Scripts;

/// <summary>Throws the dice for show until the game begins.</summary>
public sealed class LuckyDicePreview : MinigamePreview
{
    const float LookSeconds = 1, LastSeconds = 5;

    readonly DiceView[] _dice;
    readonly Action _begin;

    internal LuckyDicePreview(DiceView[] dice, SceneObject hidden, Action begin) : base(hidden) => (_dice, _begin) = (dice, begin);

    public override void Deactivate()
    {
        base.Deactivate();
        _begin();
    }

    protected override void OnEnabled() => Run(Demonstrate());

    IEnumerator<Wait> Demonstrate()
    {
        while (_selector is { EventConfig.Delay: > LastSeconds })
            foreach (var dice in _dice)
            {
                yield return Wait.RealSeconds(LookSeconds);
                yield return dice.Jump(Chance.Whole(1, 7));
            }
    }
}
