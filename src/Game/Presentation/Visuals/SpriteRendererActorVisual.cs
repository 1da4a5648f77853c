using Game.Client.Gameplay.GameplayContext.Camp;

namespace Qel.Vo;

/// <summary>Shows the picture that the catalogue has for the actor's type. In zones of the camp that are still hidden it comes when the land is seen.</summary>
public class SpriteRendererActorVisual : RendererActorVisual<Figure>
{
    internal Figure? _shadow;
    [Inject] internal ActorVisualLoadWaiter? _actorVisualLoadWaiter;
    Enum? _loadedVisualKey;

    public Figure? SpriteRenderer => _visual;
    public Figure? Shadow => _shadow;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        EventObserversDisposer.ClearEventObservers(this);
        if (!IsActorWithLazyLoad())
        {
            LoadVisual(actor.Data!.CurType);
            return;
        }
        EventObserversDisposer.BindGameEventObserver<TileUncloudedEvent>(this, e => OnTileSeen(e.TileData));
        EventObserversDisposer.BindGameEventObserver<TileMistedEvent>(this, e => OnTileSeen(e.TileData));
    }

    public bool IsActorWithLazyLoad() =>
        GameLevelManager.IsCamp() && CurrentActor is ActorStatic { CurrentTileData: { TileGroup: > 0 } tile } && LayersUtility.IsGroupLockedAndHidden(tile.TileGroup);

    public virtual void LoadVisual(Enum objectType)
    {
        if (objectType.Equals(_loadedVisualKey) || PictureOf(objectType) is not { } picture) return;
        _loadedVisualKey = objectType;
        Show(picture, objectType).Forget();
    }

    public virtual void LoadAdditionalSpriteLoaders() { }

    protected virtual Sprite? PictureOf(Enum objectType) => ActorsStorage.Instance.GetStorageData(objectType) is { } look ? look.GetFieldSprite() ?? default : null;

    void OnTileSeen(TileDataBase tile)
    {
        if (CurrentActor is not ActorStatic actor || tile != actor.CurrentTileData) return;
        EventObserversDisposer.ClearEventObservers(this);
        LoadVisual(actor.Data!.CurType);
    }

    async Task Show(Sprite picture, Enum objectType)
    {
        _actorVisualLoadWaiter?.StartLoading();
        try { await FieldPictures.Draw(picture); }
        finally { _actorVisualLoadWaiter?.FinishLoading(); }
        // It may have become something else meanwhile.
        if (_visual.IsAlive() && objectType.Equals(_loadedVisualKey)) _visual.Sprite = picture;
        LoadAdditionalSpriteLoaders();
    }
}
