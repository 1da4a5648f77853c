namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Throws the carried item next to equal things, or onto another free tile.</summary>
public class ItemDrop(ActorAnimal animal, float dropSpeed, string actionId) : BaseDynamicActorBehaviour(animal, actionId)
{
    // Seconds until the head swings forward and lets the item go.
    const float Swing = .2f;

    Tween? _swing;
    TileData? _nextTargetTile;

    /// <summary>Throws an item that is still held. An item in flight lands anyway.</summary>
    public override void Stop()
    {
        if (_swing != null) Throw();
        _nextTargetTile?.LockSync.DropTarg.SetLock(false);
        SetState(NodeStates.FAILURE);
    }

    public override void Reset(bool keepActionAlive)
    {
        _nextTargetTile = null;
        base.Reset(true);
    }

    /// <summary>Leaves the flight running, since the item must land even when the bird is gone.</summary>
    public override void Dispose()
    {
        _swing?.Kill();
        CurrentAction = null;
        base.Dispose();
    }

    /// <summary>Drops the item at once at the bird's own position.</summary>
    public void DropLockedField() => AiHelper.DropDraggedInstant(AnimalAi);

    protected override void Execute()
    {
        if (!AiHelper.IsCarrying(AnimalAi))
        {
            SetState(NodeStates.FAILURE);
            return;
        }
        Gait.Play("give");
        CurrentAction = _swing = new Engine.Sequence(_dynamicActor).Id(_actionId).Wait(Swing).Call(Throw);
    }

    protected override void OnCompleted()
    {
        _nextTargetTile?.LockSync.DropTarg.SetLock(false);
        if (State == NodeStates.RUNNING) base.OnCompleted();
    }

    protected void Throw()
    {
        _swing?.Kill();
        _swing = null;
        if (!AiHelper.IsCarrying(AnimalAi))
        {
            SetState(NodeStates.FAILURE);
            return;
        }
        _nextTargetTile = FindPlace(_dynamicActor.DataAnimal!.DraggedActorType!.CurType!);
        if (_nextTargetTile == null) AiHelper.DropDraggedInstant(AnimalAi);
        else if (AiHelper.DropDraggedOnTile(AnimalAi, _nextTargetTile, dropSpeed) is { } flight)
        {
            CurrentAction = flight.Call(OnCompleted);
            return;
        }
        SetState(NodeStates.SUCCESS);
        AnimalAi.PriorityAi.Reset();
        AnimalAi.Switcher.SwitchToTree();
    }

    TileData? FindPlace(Enum item)
    {
        _dynamicActor.GroundLayer.TryGetNearestStaticChainTile(item, _dynamicActor.TilePosition, out var tiles);
        tiles.RemoveAll(tile => tile.LockSync.DropTarg.IsLocked || tile.LockSync.Drag.IsLocked || tile.Locker.HaveLock<WaterDropLocker>() || tile.Locker.HaveLock<TileGameplayLock>());
        var place = item is ActorStaticType type && ActorsStorage.Instance.GetActorForm(type) is { IsMulticell: true } form
            ? tiles.Find(tile => form.GetFormAtPos(tile.position).TrueForAll(cell => tiles.Exists(free => free.position == cell)))
            : tiles.Count > 0 ? tiles[0] : null;
        if (place == null) new ActorStaticSpawnFailEvent().Invoke();
        return place;
    }
}
