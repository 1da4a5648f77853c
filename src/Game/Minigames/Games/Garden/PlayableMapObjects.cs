namespace Minigames.Games.garden.Scripts;

/// <summary>What a tile of the garden path does for whoever stops there.</summary>
public enum PlayableMapObjects
{
    Start,
    Reward,

    /// <summary>Some tiles further at once.</summary>
    ExtraMove,

    /// <summary>The next prize counts more.</summary>
    DoubleReward,
    Reverse,
    ExtraDice,
    ExtraGoldenDice,
}
