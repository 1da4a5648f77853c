namespace Qel.Vo;

/// <summary>Spends charges that come back with time.</summary>
public sealed partial class OnTapCharges : OnTapAction
{
    public event Action<int>? OnChargeSpawn;

    public override bool IsDoubleTapLock => false;

    public override bool Launch() => true;

    void Spawn(int count) => OnChargeSpawn?.Invoke(count);
}
