using static Minigames.Games.garden.Scripts.PlayableMapObjects;

namespace Minigames.Games.garden.Scripts;

/// <summary>The tiles round the lawn, clockwise from the gate. Saved games depend on their number and order.</summary>
public static class GardenPath
{
    const PlayableMapObjects Prize = PlayableMapObjects.Reward;

    // Shortcuts lead 3 or 6 tiles on, so no two of them may be that far apart.
    public static IReadOnlyList<PlayableMapObjects> Tiles { get; } =
    [
        Start, Prize, Prize, ExtraMove, Prize, Prize, ExtraDice, Prize,
        Prize, Reverse, Prize,
        ExtraGoldenDice, Prize, Prize, ExtraMove, Prize, DoubleReward, Prize, ExtraDice,
        Prize, Prize, ExtraGoldenDice,
    ];

    public static int Prizes { get; } = Tiles.Count(tile => tile == Prize);

    /// <summary>The tile that many steps away; negative steps go back.</summary>
    public static int From(int tile, int steps) => (tile + steps + Tiles.Count) % Tiles.Count;

    /// <summary>The index of the prize on a tile.</summary>
    public static int PrizeOn(int tile) => Tiles.Take(tile).Count(other => other == Prize);
}
