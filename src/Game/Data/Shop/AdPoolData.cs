namespace Qel.Vo.Data;

[Serializable]
public sealed class AdPoolData
{
    int _curAdCount = -1;
    int _lastRestoreTimestamp;
    HashSet<AdViewType>? _poolAdViewTypes;
    string? _poolMaxCountParam;
    public int RestorePointDelta { get; set; }

    public int CurAdCount => _curAdCount;
    public int MaxAdCount => default;
    public int TimestampToRestore => default;

    public void Configurate(AdViewType[] adViews, string poolMaxCountParam) { }

    public void TickSecond() { }

    public void WatchAd() { }

    public bool ContainsViewType(AdViewType viewType) => _poolAdViewTypes?.Contains(viewType) ?? false;

    public void FullPool() { }

    public void Migrate(int curAdCount, int lastRestoreTimestamp) => (_curAdCount, _lastRestoreTimestamp) = (curAdCount, lastRestoreTimestamp);
}
