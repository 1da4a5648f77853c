namespace Qel.Vo;

/// <summary>The music of one kind of place: playlists in a shuffled order, with a sound of the place between them.</summary>
sealed class SoundsPoolMaster(AudioMusicModule.MusicPoolType type, GlobalEnums.LongSoundType loading, GlobalEnums.LongSoundType changing, params SoundsPool[] pools)
{
    readonly Queue<SoundsPool> _queue = [];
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
            foreach (var pool in pools.Where(pool => pool.IsWinter == isWinter).DefaultIfEmpty(pools[0]).OrderBy(_ => Chance.Between())) _queue.Enqueue(pool);
        }
        Log.Info($"[Music] Music pool {type}");
        return _queue.Dequeue();
    }
}
