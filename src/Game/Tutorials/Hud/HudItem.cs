namespace Qel.Vo;

/// <summary>A piece of interface that keeps to something on the field.</summary>
public class HudItem : Component
{
    [Inject] internal ScreenPointConverter _screenPointConverter = null!;

    public IHudTarget? Target { get; private set; }

    protected virtual Vector3 Place => Target!.HudItemWorldPosition;

    public void Configurate(IHudTarget target)
    {
        Target = target;
        UpdatePosition();
    }

    /// <summary>False when there is nothing left to keep to.</summary>
    public bool UpdatePosition()
    {
        if (!Object.Active || !Target.IsAlive()) return false;
        Object.WorldPosition = new(KeepClear(_screenPointConverter.WorldToScreen(Place)), 0);
        return true;
    }

    /// <summary>Where it stands instead when something else is there.</summary>
    protected virtual Vector2 KeepClear(Vector2 place) => place;
}
