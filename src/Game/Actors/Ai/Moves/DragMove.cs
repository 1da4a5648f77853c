namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Carries an item to equal things, or to a free tile.</summary>
public sealed class DragMove(ActorAnimal animal, float speed, float tileCenterOffset, IDynamicActorBehaviour itemDrop, string actionId) : WorkMove(animal, speed, tileCenterOffset, actionId)
{
    /// <summary>When the move is stopped, drops the item on the way.</summary>
    public override void Stop()
    {
        _nextTargetTile?.LockSync.DropTarg.SetLock(false);
        itemDrop.Visit();
        base.Stop();
    }

    public override void Dispose()
    {
        itemDrop.Dispose();
        base.Dispose();
    }

    protected override TileData? GetNextTargetTile()
    {
        if (_dynamicActor.DataAnimal?.DraggedActorType?.CurType is not { } item) return null;
        Ground.TryGetNearestStaticChainTile(item, OwnCell, out var tiles);
        return tiles.Find(tile => !tile.LockSync.DropTarg.IsLocked);
    }
}
