namespace Qel.Vo;

/// <summary>How one type looks, and what the factory copies to make it.</summary>
public abstract class ActorStorageData
{
    internal Sprite? _referenceSprite;
    internal Func<Actor>? _template;
    internal List<IActorStorageModifier> _actorStorageModifiers = [];

    public virtual Enum? ActorType => null;
    public bool IsVisualValid => _referenceSprite is { Exists: true };
    public Func<Actor>? IngameTemplate => _template;
    public IReadOnlyList<IActorStorageModifier> ActorStorageModifiers => _actorStorageModifiers;

    public Sprite? GetIcon() => IsVisualValid ? _referenceSprite : null;

    /// <summary>Its picture as it is drawn on the field that is played.</summary>
    internal virtual Sprite? GetFieldSprite() => GetIcon();

    public Task<Sprite>? GetIconAsync() => GetIcon() is { } icon ? Task.FromResult(icon) : null;

    /// <summary>Never calls back for a type without a picture.</summary>
    public void GetActorSpriteAsync(Action<Sprite> onLoaded)
    {
        if (GetIcon() is { } icon) onLoaded(icon);
    }
}
