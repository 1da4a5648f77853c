namespace Qel.Vo;

/// <summary>Reserves a tile until all holders have released it.</summary>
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
        // When this lock was removed by force or released too often, another process may hold a new lock on the tile, which must stay.
        if (_lockCounter > 0 && --_lockCounter == 0 && Locker?.GetLock<TileGameplayLock>() == this) base.TryRemoveLocker();
    }
}
