namespace Qel.Vo.Data;

public sealed class AnimalLockState : ILockState
{
    bool _isLocked;

    public bool IsLocked => _isLocked;

    public void SetLock(bool isLocked) => _isLocked = isLocked;
}
