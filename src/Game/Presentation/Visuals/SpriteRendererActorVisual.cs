namespace Qel.Vo;

/// <summary>Shows the picture that the catalogue has for the actor's type.</summary>
public class SpriteRendererActorVisual : RendererActorVisual<Figure>
{
    internal Figure? _shadow;
    Enum? _loadedVisualKey;

    public Figure? SpriteRenderer => _visual;
    public Figure? Shadow => _shadow;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        LoadVisual(actor.Data!.CurType);
    }

    public virtual void LoadVisual(Enum objectType)
    {
        if (objectType.Equals(_loadedVisualKey) || ActorsStorage.Instance.GetStorageData(objectType) is not { } look) return;
        if (_visual.IsAlive()) _visual.Sprite = look.GetFieldSprite() ?? default;
        LoadAdditionalSpriteLoaders();
        _loadedVisualKey = objectType;
    }

    public virtual void LoadAdditionalSpriteLoaders() { }
}
