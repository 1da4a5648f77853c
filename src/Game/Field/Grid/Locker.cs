namespace Qel.Vo;

/// <summary>What running processes hold on a tile: at most one lock of each class.</summary>
public sealed class Locker
{
    readonly Dictionary<Type, LockBase> _locks = [];

    /// <summary>Keep what comes back: a lock of that class that was there already stays.</summary>
    public T AddLock<T>(T added) where T : LockBase
    {
        _locks.TryAdd(added.GetType(), added);
        var held = (T)_locks[added.GetType()];
        held.Configurate(this);
        return held;
    }

    public T? GetLock<T>() where T : LockBase => _locks.GetValueOrDefault(typeof(T)) as T;

    public bool HaveLock<T>() where T : LockBase => _locks.ContainsKey(typeof(T));

    public bool HaveAnyLock() => _locks.Count > 0;

    public void RemoveLock(LockBase removed) => _locks.Remove(removed.GetType());
}
