namespace Qel.Vo;

/// <summary>Conditions under which parts of the game hold still. Each holder counts: a lock ends with the last of them.</summary>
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

    /// <summary>The event says "not locked" each time; processes go on when nobody holds the lock any more.</summary>
    public static void RemoveLock(GameLock gameLock)
    {
        _activeLocks.Remove(gameLock);
        _gameLockUpdateEvent.Invoke(gameLock, false);
        UpdateProcesses(gameLock);
    }

    public static bool IsLocked(GameLock gameLock) => _activeLocks.Contains(gameLock);

    /// <summary>From the next change on. Whoever begins under a lock pauses by itself.</summary>
    public static void RegisterLockableProcess(GameLock gameLock, IGameplayLockableProcess process)
    {
        if (!_lockableProcesses.TryGetValue(gameLock, out var processes)) _lockableProcesses[gameLock] = processes = [];
        processes.Add(process);
    }

    public static void RemoveLockableProcess(GameLock gameLock, IGameplayLockableProcess process)
    {
        if (_lockableProcesses.TryGetValue(gameLock, out var processes)) processes.Remove(process);
    }

    /// <summary>A new place begins without the locks of the last one. Nobody is told.</summary>
    public static void Dispose()
    {
        _activeLocks.Clear();
        _lockableProcesses.Clear();
    }

    // One that goes on may end at once and leave.
    static void UpdateProcesses(GameLock gameLock)
    {
        if (!_lockableProcesses.TryGetValue(gameLock, out var processes)) return;
        foreach (var process in processes.ToArray()) process.SetLock(IsLocked(gameLock));
    }
}
