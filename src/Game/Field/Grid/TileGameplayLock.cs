namespace Qel.Vo;

/// <summary>Reserves a tile until every holder has let go.</summary>
public sealed class TileGameplayLock : LockBase
{
    int _lockCounter;

    public override bool IsLocked => _lockCounter > 0;

    public override void Configurate(Locker locker)
    {
        base.Configurate(locker);
        AddLocker();
    }

    public void AddLocker() => _lockCounter++;

    public override void TryRemoveLocker()
    {
        // One that was forced off, or let go too often, must not free a tile that somebody else holds by now.
        if (_lockCounter > 0 && --_lockCounter == 0 && Locker?.GetLock<TileGameplayLock>() == this) base.TryRemoveLocker();
    }
}
