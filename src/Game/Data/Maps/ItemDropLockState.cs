/*
 * Keeps the lock as one flag, so repeated locks need a single unlock.
 */
namespace Qel.Vo.Data;

public sealed class ItemDropLockState : ILockState
{
    bool _isLocked;

    public bool IsLocked => _isLocked;

    public void SetLock(bool isLocked) => _isLocked = isLocked;
}
