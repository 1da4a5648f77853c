/*
 * Gives different kinds of lock one flag that callers read and set.
 */
namespace Qel.Vo.Data;

public interface ILockState
{
    bool IsLocked { get; }

    void SetLock(bool isLocked);
}
