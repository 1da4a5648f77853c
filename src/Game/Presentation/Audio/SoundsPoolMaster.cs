namespace Qel.Vo;

/// <summary>The music for one type of place: shuffled playlists, with an ambient sound between them.</summary>
sealed class SoundsPoolMaster(AudioMusicModule.MusicPoolType type, GlobalEnums.LongSoundType loading, GlobalEnums.LongSoundType changing, params SoundsPool[] pools)
{
    readonly Queue<SoundsPool> _queue = [];
    SoundsPool? _last;
    bool _isWinter;

    public AudioMusicModule.MusicPoolType MusicPoolType => type;
    public GlobalEnums.LongSoundType LoadingSoundType => loading;
    public GlobalEnums.LongSoundType ChangingSoundType => changing;

    public SoundsPool NextPool(bool isWinter)
    {
        if (isWinter != _isWinter) _queue.Clear();
        _isWinter = isWinter;
        if (_queue.Count == 0)
        {
            var order = pools.Where(pool => pool.IsWinter == isWinter).DefaultIfEmpty(pools[0]).OrderBy(_ => Chance.Between()).ToList();
            // The last round may have ended with this playlist, which must not be played twice in a row.
            if (order[0] == _last) order.Reverse();
            foreach (var pool in order) _queue.Enqueue(pool);
        }
        Log.Info($"[Music] Music pool {type}");
        return _last = _queue.Dequeue();
    }
}
