namespace Qel.Vo;

/// <summary>A playlist. It plays as many tracks as it has, and picks each one at random.</summary>
sealed record SoundsPool(params GlobalEnums.LongSoundType[] Tracks)
{
    /// <summary>Winter playlists are played only in winter, and then replace all others.</summary>
    public bool IsWinter { get; init; }
}
