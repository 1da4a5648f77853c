/*
 * Chooses an actor's picture by its type and shows it once it is rendered. InitActor loads at once
 * or, for static actors on hidden camp land, waits for an event about their own tile. LoadVisual
 * records the type and starts Show, which draws the picture, sets it on the figure and then calls
 * LoadAdditionalSpriteLoaders, the hook for subclasses.
 */
using Game.Client.Gameplay.GameplayContext.Camp;

namespace Qel.Vo;

/// <summary>Shows the catalogue's picture for the type of the actor. In hidden zones of the camp, the picture is loaded when the land can be seen.</summary>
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
        // Drops subscriptions from an earlier call, so that a repeated call does not react twice
        // to one event.
        EventObserversDisposer.ClearEventObservers(this);
        if (!IsActorWithLazyLoad())
        {
            LoadVisual(actor.Data!.CurType);
            return;
        }
        this.On<TileUncloudedEvent>(e => OnTileSeen(e.TileData));
        this.On<TileMistedEvent>(e => OnTileSeen(e.TileData));
    }

    public bool IsActorWithLazyLoad() =>
        GameLevelManager.IsCamp() && CurrentActor is ActorStatic { CurrentTileData: { TileGroup: > 0 } tile } && LayersUtility.IsGroupLockedAndHidden(tile.TileGroup);

    public virtual void LoadVisual(Enum objectType)
    {
        // A type without a picture is not recorded, so a later call with it tries again.
        if (objectType.Equals(_loadedVisualKey) || PictureOf(objectType) is not { } picture) return;
        _loadedVisualKey = objectType;
        Show(picture, objectType).Forget();
    }

    public virtual void LoadAdditionalSpriteLoaders() { }

    /// <summary>
    /// Null means that the type has no storage data and stops the load; data without a field sprite
    /// gives an empty sprite, which is still shown.
    /// </summary>
    protected virtual Sprite? PictureOf(Enum objectType) => ActorsStorage.Instance.GetStorageData(objectType) is { } look ? look.GetFieldSprite() ?? default : null;

    void OnTileSeen(TileDataBase tile)
    {
        if (CurrentActor is not ActorStatic actor || tile != actor.CurrentTileData) return;
        EventObserversDisposer.ClearEventObservers(this);
        LoadVisual(actor.Data!.CurType);
    }

    async Task Show(Sprite picture, Enum objectType)
    {
        // Paired with FinishLoading in the finally block, so the waiter is told of the end even
        // when drawing fails.
        _actorVisualLoadWaiter?.StartLoading();
        try { await FieldPictures.Draw(picture); }
        finally { _actorVisualLoadWaiter?.FinishLoading(); }
        // The actor may have changed its type while the picture was rendered.
        if (_visual.IsAlive() && objectType.Equals(_loadedVisualKey)) _visual.Sprite = picture;
        LoadAdditionalSpriteLoaders();
    }
}
