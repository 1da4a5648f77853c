namespace Qel.Vo;

/// <summary>Conditions under which parts of the game hold still. Each holder counts.</summary>
public static class GameplayLockController
{
    public static void ActivateLock(GameLock gameLock) { }

    public static void RemoveLock(GameLock gameLock) { }

    public static bool IsLocked(GameLock gameLock) => default;

    public static void RegisterLockableProcess(GameLock gameLock, IGameplayLockableProcess process) { }

    public static void RemoveLockableProcess(GameLock gameLock, IGameplayLockableProcess process) { }

    public static void Dispose() { }
}
