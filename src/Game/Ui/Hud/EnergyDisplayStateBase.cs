namespace Qel.Vo;

/// <summary>What the energy counter shows in place of its number.</summary>
public abstract class EnergyDisplayStateBase : Component
{
    protected EnergyDisplay? _energyDisplay;

    public virtual void Enable(EnergyDisplay energyDisplay) => _energyDisplay = energyDisplay;

    public abstract void Disable();
}
