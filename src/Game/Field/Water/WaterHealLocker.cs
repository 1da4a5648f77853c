namespace Qel.Vo;

/// <summary>Counts the water that is flying to a tile. A save contains it as if it had arrived.</summary>
public sealed class WaterHealLocker(int maxHealCount) : LockBase
{
    int _maxHealCount = maxHealCount;
    int _animationsLocked;

    /// <summary>The water that the tile can take in addition.</summary>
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
