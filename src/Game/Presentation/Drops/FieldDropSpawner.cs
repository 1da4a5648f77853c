namespace Qel.Vo;

/// <summary>Lets rewards fly to a free place on the field. The thing is created there at once but stays hidden until then, so that a save during the flight contains it.</summary>
public sealed class FieldDropSpawner
{
    const float FlightSeconds = 3, CurveRange = 4;

    readonly List<ActorItemData> _animatedActors = [];
    [Inject] internal CameraBehaviour _cameraBehaviour = null!;
    [Inject] internal IPlaygroundLayersContainer _playgroundLayersContainer = null!;
    [Inject] internal ICellConverter _cellConverter = null!;

    /// <summary>True while a reward is still flying.</summary>
    public bool IsAnimatingNow => _animatedActors.Count > 0;

    public Actor? DropItemScreenItem(ActorStaticType actorStaticType, Vector2 screenPosition) => DropItem(actorStaticType, _cameraBehaviour.Camera.ToWorld(screenPosition));

    public Actor? DropItemScreenItem(StaticItemData item, Vector2 screenPosition) => DropItem(item, _cameraBehaviour.Camera.ToWorld(screenPosition));

    public Actor? DropItem(ActorStaticType actorStaticType, Vector3 worldStartPosition) =>
        DropItem(ActorDataCreator.GenerateStaticItemData(default, actorStaticType), worldStartPosition);

    /// <summary>Puts the thing on free land, or into a bubble when there is none.</summary>
    public Actor? DropItem(StaticItemData item, Vector3 worldStartPosition)
    {
        ArgumentNullException.ThrowIfNull(item);
        if (!_playgroundLayersContainer.GroundLayer.TryFindTilePosForActor(item.ObjectType, default(Cell), out var cell))
            return _playgroundLayersContainer.ActorsLayer.SpawnNewBubbleWithDrop(worldStartPosition, item);
        item.currentPosition = cell;
        return PlaceActorAndAnimate(item, worldStartPosition, cell);
    }

    Actor? PlaceActorAndAnimate(StaticItemData item, Vector3 worldStartPosition, Cell cell)
    {
        _animatedActors.Add(item);
        if (_playgroundLayersContainer.ActorsLayer.AddItemToGame(item, SpawnCause.Undefined) is not ActorStatic actor)
        {
            _animatedActors.Remove(item);
            return null;
        }
        actor.Object.Active = false;
        List<TileGameplayLock> locks = [];
        foreach (var covered in actor.ActorForm.GetFormPosWithCache(cell))
            if (_playgroundLayersContainer.GroundLayer.GetTileData(covered) is { } tile) locks.Add(tile.Locker.AddLock(new TileGameplayLock()));
        var particle = BuildNewParticle(actor, worldStartPosition);
        particle.DOMoveCurvedFromTo(worldStartPosition, _cellConverter.CellToWorld(cell) + actor.VisualRoot.Position, FlightSeconds, CurveRange).OnEnd(() =>
        {
            particle.Object.Destroy();
            Land(actor, item, locks);
        });
        return actor;
    }

    static Figure BuildNewParticle(ActorStatic actor, Vector3 worldPosition)
    {
        var picture = new Figure
        {
            Sprite = ActorsStorage.Instance.GetStorageData(actor.Data!.CurType)?.GetFieldSprite() ?? default, Layer = SortingLayers.Drag, Material = SpriteMeshWrapper.MaterialOf(SpriteMeshWrapper.Daylight),
            Object = { Name = "[Field Drop] Particle", Position = worldPosition, Scale = actor.VisualRoot.Scale },
        };
        return OpenScene.Place(picture);
    }

    // Also called when the flight was interrupted.
    void Land(ActorStatic actor, ActorItemData item, List<TileGameplayLock> locks)
    {
        _animatedActors.Remove(item);
        foreach (var held in locks) held.TryRemoveLocker();
        if (!actor.IsAlive()) return;
        actor.Object.Active = true;
        if (actor.Object.Scene is not { IsClosing: false }) return;
        actor.GetActorComponent<ActorSpawnScaleAnimation>()?.RunAnimation();
        VFXStorage.InstantiateVFX(VFXStorage.Instance.Landing, actor.WorldPosition);
        GlobalEnums.OneShotSoundType.PlayGroundFall.Play();
    }
}
