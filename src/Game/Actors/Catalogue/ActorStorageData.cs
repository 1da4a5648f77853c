namespace Qel.Vo;

/// <summary>How one type looks, and what the factory copies to make it.</summary>
public abstract class ActorStorageData
{
    internal Sprite? _referenceSprite;
    internal Func<Actor>? _template;
    internal List<IActorStorageModifier> _actorStorageModifiers = [];

    public virtual Enum? ActorType => null;
    public bool IsVisualValid => _referenceSprite != null;
    public Func<Actor>? IngameTemplate => _template;
    public IReadOnlyList<IActorStorageModifier> ActorStorageModifiers => _actorStorageModifiers;

    public Sprite? GetIcon() => _referenceSprite;
}
