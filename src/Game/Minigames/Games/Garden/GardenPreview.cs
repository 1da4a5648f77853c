using Minigames.Api;
using MiniGames.UI;

namespace Minigames.Games.garden.Scripts;

/// <summary>Lets the wren play a demonstration until the game begins.</summary>
public sealed class GardenPreview : MinigamePreview
{
    const float RestSeconds = 2, LastSeconds = 5;

    readonly GameBoardView _board;
    readonly DiceView _dice;

    internal GardenPreview(GameBoardView board, DiceView dice, params SceneObject[] hidden) : base(hidden) => (_board, _dice) = (board, dice);

    protected override void OnEnabled() => Run(Demonstrate());

    protected override void OnDisabled() => _board.Stand(0, isReversed: false);

    IEnumerator<Wait> Demonstrate()
    {
        for (var move = new GardenMove(); _selector is { EventConfig.Delay: > LastSeconds }; move = new() { StartPosition = move.FinishPosition })
        {
            move.DiceAmount = Chance.Whole(1, 7);
            yield return _dice.Jump(move.DiceAmount);
            yield return Wait.For(_board.Walk(move, () => { }));
            yield return Wait.RealSeconds(RestSeconds);
        }
    }
}
