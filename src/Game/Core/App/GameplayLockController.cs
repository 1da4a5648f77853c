namespace Qel.Vo;

/// <summary>Locks that pause parts of the game. A lock ends when each of its holders has removed it.</summary>
public static class GameplayLockController
{
    static readonly GameLockUpdateEvent _gameLockUpdateEvent = new();
    static readonly List<GameLock> _activeLocks = [];
    static readonly Dictionary<GameLock, HashSet<IGameplayLockableProcess>> _lockableProcesses = [];

    public static void ActivateLock(GameLock gameLock)
    {
        _activeLocks.Add(gameLock);
        _gameLockUpdateEvent.Invoke(gameLock, true);
        UpdateProcesses(gameLock);
    }

    /// <summary>The event always reports "not locked", but processes resume only when no holder is left.</summary>
    public static void RemoveLock(GameLock gameLock)
    {
        _activeLocks.Remove(gameLock);
        _gameLockUpdateEvent.Invoke(gameLock, false);
        UpdateProcesses(gameLock);
    }

    public static bool IsLocked(GameLock gameLock) => _activeLocks.Contains(gameLock);

    /// <summary>Tells the process about later changes only. When the lock is already active, the process must pause itself.</summary>
    public static void RegisterLockableProcess(GameLock gameLock, IGameplayLockableProcess process)
    {
        if (!_lockableProcesses.TryGetValue(gameLock, out var processes)) _lockableProcesses[gameLock] = processes = [];
        processes.Add(process);
    }

    public static void RemoveLockableProcess(GameLock gameLock, IGameplayLockableProcess process)
    {
        if (_lockableProcesses.TryGetValue(gameLock, out var processes)) processes.Remove(process);
    }

    /// <summary>Drops all locks and processes at a change of place, without informing them.</summary>
    public static void Dispose()
    {
        _activeLocks.Clear();
        _lockableProcesses.Clear();
    }

    // The loop needs a copy, because a resumed process may end and remove itself.
    static void UpdateProcesses(GameLock gameLock)
    {
        if (!_lockableProcesses.TryGetValue(gameLock, out var processes)) return;
        foreach (var process in processes.ToArray()) process.SetLock(IsLocked(gameLock));
    }
}
