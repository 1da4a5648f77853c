namespace Qel.Vo;

/// <summary>Water that is meant for a tile and has not arrived yet. It is saved as if it had.</summary>
public sealed class WaterHealLocker(int maxHealCount) : LockBase
{
    int _maxHealCount = maxHealCount;
    int _animationsLocked;

    /// <summary>What the tile would take beside that.</summary>
    public int AvailableHealsToLock => _maxHealCount;

    public int AnimationsLocked => _animationsLocked;
    public override bool IsLocked => _maxHealCount == 0;

    public void AddLock(int count)
    {
        _maxHealCount -= count;
        _animationsLocked += count;
    }

    public override void TryRemoveLocker()
    {
        if (--_animationsLocked <= 0) base.TryRemoveLocker();
    }
}
