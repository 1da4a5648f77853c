namespace Minigames.Games.garden.Scripts;

/// <summary>The effect of a tile of the garden path on a move that ends there.</summary>
public enum PlayableMapObjects
{
    Start,
    Reward,

    /// <summary>Moves some more tiles at once.</summary>
    ExtraMove,

    /// <summary>Multiplies the next prize.</summary>
    DoubleReward,
    Reverse,
    ExtraDice,
    ExtraGoldenDice,
}
