namespace Qel.Vo;

/// <summary>The catalogue entry for one type: its pictures, and the template for new actors.</summary>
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

    /// <summary>The picture in the colours of the current field.</summary>
    internal virtual Sprite? GetFieldSprite() => GetIcon();

    public Task<Sprite>? GetIconAsync() => GetIcon() is { } icon ? Task.FromResult(icon) : null;

    /// <summary>Does not call back for a type without a picture.</summary>
    public void GetActorSpriteAsync(Action<Sprite> onLoaded)
    {
        if (GetIcon() is { } icon) onLoaded(icon);
    }
}
