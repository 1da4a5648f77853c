namespace Qel.Vo;

/// <summary>Base of the states that the energy counter can show.</summary>
public abstract class EnergyDisplayStateBase : Component
{
    protected EnergyDisplay? _energyDisplay;

    public virtual void Enable(EnergyDisplay energyDisplay) => _energyDisplay = energyDisplay;

    public abstract void Disable();
}
