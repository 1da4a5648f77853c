namespace Qel.Vo;

public sealed class MoveLock : LockBase
{
    public override bool IsLocked => true;
}
