namespace Qel.Vo;

public interface IGameplayLockableProcess
{
    void SetLock(bool isLocked);
}
