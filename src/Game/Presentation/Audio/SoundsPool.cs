namespace Qel.Vo;

/// <summary>Tracks that belong together. As many as there are of them are played, each time any of them.</summary>
sealed record SoundsPool(params GlobalEnums.LongSoundType[] Tracks)
{
    /// <summary>Only heard, and then alone, while it is winter.</summary>
    public bool IsWinter { get; init; }
}
