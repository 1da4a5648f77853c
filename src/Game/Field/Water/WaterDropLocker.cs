namespace Qel.Vo;

public sealed class WaterDropLocker : LockBase
{
    public override bool IsLocked => true;
}
