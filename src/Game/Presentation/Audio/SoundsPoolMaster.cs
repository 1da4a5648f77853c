namespace Qel.Vo;

/// <summary>The music for one type of place: its pieces in random order, with an ambient sound between them.</summary>
sealed class SoundsPoolMaster(
    AudioMusicModule.MusicPoolType type, GlobalEnums.LongSoundType loading, GlobalEnums.LongSoundType changing, params GlobalEnums.LongSoundType[] pieces)
{
    readonly Queue<GlobalEnums.LongSoundType> _queue = [];
    GlobalEnums.LongSoundType _last;
    bool _isWinter;

    public AudioMusicModule.MusicPoolType MusicPoolType => type;
    public GlobalEnums.LongSoundType LoadingSoundType => loading;
    public GlobalEnums.LongSoundType ChangingSoundType => changing;

    /// <summary>These replace all others in winter.</summary>
    internal GlobalEnums.LongSoundType[]? WinterPieces { get; init; }

    internal GlobalEnums.LongSoundType NextPiece(bool isWinter)
    {
        if (isWinter != _isWinter) _queue.Clear();
        _isWinter = isWinter;
        if (_queue.Count == 0)
        {
            var order = Chance.Shuffled(isWinter && WinterPieces != null ? WinterPieces : pieces);
            // The last round may have ended with this piece, which must not be played twice in a row.
            if (order[0] == _last) order.Reverse();
            foreach (var piece in order) _queue.Enqueue(piece);
        }
        Log.Info($"[Music] Music pool {type}");
        return _last = _queue.Dequeue();
    }
}
