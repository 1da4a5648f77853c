namespace Qel.Vo;

// Puts things without room on the field into bubbles.
public sealed partial class ActorsLayer
{
    public ActorDynamic? SpawnNewBubble(DynamicBubbleItemData data)
    {
        ArgumentNullException.ThrowIfNull(data);
        return AddItemToGame(data, SpawnCause.Undefined) as ActorDynamic;
    }

    public ActorDynamic? SpawnNewBubbleWithDrop<T>(Vector3 position, T drop) where T : ActorItemData
    {
        var bubble = LayersUtility.CreateBubbleData(position);
        bubble.AddToSpawn(drop);
        return SpawnNewBubble(bubble);
    }

    public ActorDynamic? SpawnNewBubbleWithItem<T>(Vector3 position, T item) where T : Enum => SpawnNewBubbleWithItems(position, [item]);

    public ActorDynamic? SpawnNewBubbleWithItems<T>(Vector3 position, IEnumerable<T> items) where T : Enum
    {
        var bubble = LayersUtility.CreateBubbleData(position);
        bubble.AddToSpawn(items.Cast<Enum>());
        return SpawnNewBubble(bubble);
    }

    public void MoveToBubble(ActorStatic actorStatic)
    {
        if (!actorStatic.IsAlive()) throw new ArgumentNullException(nameof(actorStatic));
        var data = actorStatic.StaticData ?? throw new ArgumentException($"{actorStatic} has invalid StaticData", nameof(actorStatic));
        DestroyActor(actorStatic, 0);
        SpawnNewBubbleWithDrop(CellConverter.CellToWorld(data.currentPosition), data);
    }

    // Removes the record from the map's things, since it must not be there and in a bubble at the same time.
    void MoveRecordToBubble(StaticItemData data)
    {
        GameLevelManager.CurrentMapData!.StaticObjects.Remove(data);
        SpawnNewBubbleWithDrop(CellConverter.CellToWorld(data.currentPosition), data);
    }
}
