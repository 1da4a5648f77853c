namespace Qel.Vo.Events;

public sealed class OnEnergyChanged(int energyCount, int prevEnergy, bool auto) : EventBase
{
    public int EnergyCount { get; } = energyCount;
    public int PrevEnergy { get; } = prevEnergy;
    public bool Auto { get; } = auto;
}
