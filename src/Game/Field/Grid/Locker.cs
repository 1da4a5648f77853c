namespace Qel.Vo;

/// <summary>What running processes hold on a tile: at most one lock of each class.</summary>
public sealed class Locker
{
    // Mostly none, seldom more than two, and looked through many times a second.
    readonly List<LockBase> _locks = [];

    /// <summary>Keep what comes back: a lock of that class that was there already stays.</summary>
    public T AddLock<T>(T added) where T : LockBase
    {
        var held = Find(added.GetType());
        if (held == null) _locks.Add(held = added);
        held.Configurate(this);
        return (T)held;
    }

    public T? GetLock<T>() where T : LockBase => Find(typeof(T)) as T;

    public bool HaveLock<T>() where T : LockBase => Find(typeof(T)) != null;

    public bool HaveAnyLock() => _locks.Count > 0;

    /// <summary>Frees the tile of this class of lock, however many hold it.</summary>
    public void RemoveLock(LockBase removed)
    {
        if (Find(removed.GetType()) is { } held) _locks.Remove(held);
    }

    LockBase? Find(Type kind)
    {
        foreach (var held in _locks) if (held.GetType() == kind) return held;
        return null;
    }
}
