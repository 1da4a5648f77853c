namespace Qel.Vo;

/// <summary>Pauses a tween while a game lock is held.</summary>
public sealed class TweenGameplayProcess(Tween tween) : IGameplayLockableProcess
{
    readonly Tween _tween = tween;

    public static TweenGameplayProcess CreateProcess(GameLock gameLock, Tween tween)
    {
        var process = new TweenGameplayProcess(tween);
        if (GameplayLockController.IsLocked(gameLock)) process.SetLock(true);
        GameplayLockController.RegisterLockableProcess(gameLock, process);
        tween.OnEnd(() => GameplayLockController.RemoveLockableProcess(gameLock, process));
        return process;
    }

    public void SetLock(bool isLocked) => _tween.Paused = isLocked;
}
