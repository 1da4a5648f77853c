namespace Qel.Vo;

/// <summary>Water on its way to a tile.</summary>
public sealed class WaterHealLocker : LockBase
{
    public int AnimationsLocked { get; private set; }
    public override bool IsLocked => AnimationsLocked > 0;
}
