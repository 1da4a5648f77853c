using static Minigames.Games.garden.Scripts.PlayableMapObjects;

namespace Minigames.Games.garden.Scripts;

/// <summary>A walk that is paid and decided, and that the player has still to see.</summary>
public sealed class GardenMove
{
    public int StartPosition { get; set; }
    public int DiceAmount { get; set; }
    public bool IsReversed { get; set; }
    public bool IsGoldenDiceThrown { get; set; }

    /// <summary>A shortcut; no die was thrown for it.</summary>
    public bool IsExtra { get; set; }

    /// <summary>How often the last tile counts.</summary>
    public int RewardsCount { get; set; }

    internal int FinishPosition => After(DiceAmount);
    internal PlayableMapObjects Landing => GardenPath.Tiles[FinishPosition];
    internal bool PassesStart => Enumerable.Range(1, DiceAmount - 1).Any(step => After(step) == 0);

    /// <summary>The die that lay at the gate is counted already.</summary>
    internal bool IsStartSeen { get; set; }

    internal int SilverDice => Landing == ExtraDice ? RewardsCount : 0;
    internal int GoldenDice => (Landing is Start or ExtraGoldenDice ? RewardsCount : 0) + (PassesStart && !IsStartSeen ? 1 : 0);

    internal int After(int steps) => GardenPath.From(StartPosition, IsReversed ? -steps : steps);
}
