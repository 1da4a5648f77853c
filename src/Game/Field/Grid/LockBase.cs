namespace Qel.Vo;

public abstract class LockBase
{
    public Locker? Locker { get; private set; }
    public abstract bool IsLocked { get; }

    public virtual void Configurate(Locker locker) => Locker = locker;

    public virtual void TryRemoveLocker() => Locker?.RemoveLock(this);
}
