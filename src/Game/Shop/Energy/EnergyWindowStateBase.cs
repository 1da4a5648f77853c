namespace Qel.Vo.UI;

/// <summary>A special state of the energy window.</summary>
public abstract class EnergyWindowStateBase : Component
{
    public EnergyWindow? EnergyWindow { get; private set; }

    public virtual void Enable(EnergyWindow window) => EnergyWindow = window;

    public abstract void Disable();
}
