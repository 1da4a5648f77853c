namespace Qel.Vo;

/// <summary>Locks the tiles below its actor. Nothing can be put there, and drops do not push the actor away.</summary>
public sealed class ActorObstacleComponent : ActorComponent
{
    readonly List<MoveLock> _moveLockers = [];

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        Lock();
    }

    protected override void OnEnabled()
    {
        if (Target?.Data != null) Lock();
    }

    protected override void OnDisabled() => Unlock();

    void Lock()
    {
        Unlock();
        foreach (var cell in TargetStatic!.ActorForm.GetFormPosWithCache(Target.TilePosition))
            if (Target.GroundLayer.GetTileData(cell) is { } tile) _moveLockers.Add(tile.Locker.AddLock(new MoveLock()));
    }

    void Unlock()
    {
        foreach (var held in _moveLockers) held.TryRemoveLocker();
        _moveLockers.Clear();
    }
}
