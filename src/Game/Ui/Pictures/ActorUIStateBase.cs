namespace Qel.Vo;

/// <summary>Base of the ways to show a type in a window.</summary>
public abstract class ActorUIStateBase : Component
{
    ActorUI? _actorUI;

    protected ActorUI ActorUI => _actorUI ??= Object.Find<ActorUI>() ?? throw new InvalidOperationException($"Cant find actor ui for {Object}");

    public abstract bool IsAbleToActive(Enum type);
    public abstract void LoadVisual(Enum type);
    public abstract Task LoadVisualAsync(Enum type);
    public abstract void Disable();
    public abstract void SetMaterial(Material material);
    public abstract bool IsLoaded();
}
