namespace Qel.Vo.UI;

/// <summary>Base of the two pages of the hatchery's window.</summary>
public abstract class IncubatorWindowStateBase : Component
{
    protected IncubatorWindow? _window;

    protected IncubatorActor Incubator => _window!.CurrentArguments.Incubator;

    public virtual void Enable(IncubatorWindow window) => (_window, Object.Active) = (window, true);

    public virtual void Disable() => Object.Active = false;
}
