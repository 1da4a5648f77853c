using static Minigames.Games.garden.Scripts.PlayableMapObjects;

namespace Minigames.Games.garden.Scripts;

/// <summary>A move that is already decided and paid, but not shown to the player yet.</summary>
public sealed class GardenMove
{
    public int StartPosition { get; set; }
    public int DiceAmount { get; set; }
    public bool IsReversed { get; set; }
    public bool IsGoldenDiceThrown { get; set; }

    /// <summary>True for the move of a shortcut, which needs no die.</summary>
    public bool IsExtra { get; set; }

    /// <summary>The factor for the prize or the dice of the last tile.</summary>
    public int RewardsCount { get; set; }

    internal int FinishPosition => After(DiceAmount);
    internal PlayableMapObjects Landing => GardenPath.Tiles[FinishPosition];
    internal bool PassesStart => Enumerable.Range(1, DiceAmount - 1).Any(step => After(step) == 0);

    /// <summary>True once the golden die of the gate has been shown as collected.</summary>
    internal bool IsStartSeen { get; set; }

    internal int SilverDice => Landing == ExtraDice ? RewardsCount : 0;
    internal int GoldenDice => (Landing is Start or ExtraGoldenDice ? RewardsCount : 0) + (PassesStart && !IsStartSeen ? 1 : 0);

    internal int After(int steps) => GardenPath.From(StartPosition, IsReversed ? -steps : steps);
}
