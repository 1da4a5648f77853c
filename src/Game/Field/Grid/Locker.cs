namespace Qel.Vo;

/// <summary>The locks that running processes hold on a tile, at most one of each class.</summary>
public sealed class Locker
{
    // A list, since there are seldom more than two locks and they are searched many times a second.
    readonly List<LockBase> _locks = [];

    /// <summary>Adds a lock, or uses the existing one of the same class. Keep the returned lock, not the argument.</summary>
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

    /// <summary>Removes the lock of this class, even when several processes hold it.</summary>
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
