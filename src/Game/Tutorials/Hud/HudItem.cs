namespace Qel.Vo;

/// <summary>A part of the interface that follows something on the field.</summary>
public class HudItem : Component
{
    [Inject] internal ScreenPointConverter _screenPointConverter = null!;

    public IHudTarget? Target { get; private set; }

    /// <summary>The area on the screen that arrows must not cover, if there is one.</summary>
    internal virtual Box? KeptClear => null;

    protected virtual Vector3 Place => Target!.HudItemWorldPosition;

    public void Configurate(IHudTarget target)
    {
        Target = target;
        UpdatePosition();
    }

    /// <summary>False when the item is hidden or its target is gone.</summary>
    public bool UpdatePosition()
    {
        if (!Object.Active || !Target.IsAlive()) return false;
        Object.WorldPosition = new(KeepClear(_screenPointConverter.WorldToScreen(Place)), 0);
        return true;
    }

    /// <summary>Can be overridden to move the item away from other parts of the screen.</summary>
    protected virtual Vector2 KeepClear(Vector2 place) => place;
}
