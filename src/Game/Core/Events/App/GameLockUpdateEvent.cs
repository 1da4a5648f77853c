namespace Qel.Events;

public sealed class GameLockUpdateEvent : EventBase
{
    public GameLock GameLockToUpdate { get; set; }
    public bool IsLocked { get; set; }

    public void Invoke(GameLock gameLockToUpdate, bool isLocked)
    {
        (GameLockToUpdate, IsLocked) = (gameLockToUpdate, isLocked);
        Invoke();
    }
}
