namespace Qel.Vo;

public sealed class DropTileLock : LockBase
{
    public override bool IsLocked => true;
}
