using static Minigames.Games.garden.Scripts.PlayableMapObjects;

namespace Minigames.Games.garden.Scripts;

/// <summary>The tiles round the lawn, clockwise from the gate. Saved games count on their number and order.</summary>
public static class GardenPath
{
    const PlayableMapObjects Prize = PlayableMapObjects.Reward;

    // No shortcut may lead to another: 3 and 6 tiles apart there is none.
    public static IReadOnlyList<PlayableMapObjects> Tiles { get; } =
    [
        Start, Prize, Prize, ExtraMove, Prize, Prize, ExtraDice, Prize,
        Prize, Reverse, Prize,
        ExtraGoldenDice, Prize, Prize, ExtraMove, Prize, DoubleReward, Prize, ExtraDice,
        Prize, Prize, ExtraGoldenDice,
    ];

    public static int Prizes { get; } = Tiles.Count(tile => tile == Prize);

    /// <summary>So many tiles on; less than 0 is back.</summary>
    public static int From(int tile, int steps) => (tile + steps + Tiles.Count) % Tiles.Count;

    /// <summary>Which of the prizes lies on a tile.</summary>
    public static int PrizeOn(int tile) => Tiles.Take(tile).Count(other => other == Prize);
}
