/*
 * Holds two separate locks, so that setting one leaves the other unchanged.
 */
namespace Qel.Vo.Data;

public sealed class LockObject
{
    public ILockState DropTarg { get; } = new AnimalLockState();
    public ILockState Drag { get; } = new ItemDropLockState();
}
