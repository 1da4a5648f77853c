namespace Qel.Vo;

// What finds no place floats in a bubble until it is tapped.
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

    // A record is in the map once: as a thing on the ground, or in its bubble.
    void MoveRecordToBubble(StaticItemData data)
    {
        GameLevelManager.CurrentMapData!.StaticObjects.Remove(data);
        SpawnNewBubbleWithDrop(CellConverter.CellToWorld(data.currentPosition), data);
    }
}
