namespace Qel.Vo;

// Creates the actors of a saved map.
public sealed partial class ActorsLayer
{
    public void SpawnStaticActors(IEnumerable<StaticItemData> items)
    {
        ArgumentNullException.ThrowIfNull(items);
        Spawn(items, item => { if (ActorStaticCanBeSpawned(item)) AddItemToGame(item, SpawnCause.Undefined); });
    }

    public void SpawnDynamicActors(IEnumerable<DynamicItemData> dynamics)
    {
        ArgumentNullException.ThrowIfNull(dynamics);
        Spawn(dynamics, item => AddItemToGame(item, SpawnCause.Undefined));
    }

    /// <summary>False when the thing reaches over the edge of the field. It is then put into a bubble.</summary>
    public bool ActorStaticCanBeSpawned(StaticItemData record)
    {
        foreach (var cell in GetPossibleActorForm(record))
        {
            if (Core.GroundLayer.GetTileData(cell) is { IsNotPlayable: false, IsBackground: false }) continue;
            Log.Error(new InvalidOperationException($"Actor {record} on pos {record.currentPosition} out of field founded will be moved to bubble."));
            MoveRecordToBubble(record);
            return false;
        }
        return true;
    }

    public List<Cell> GetPossibleActorForm(StaticItemData staticItemData)
    {
        ArgumentNullException.ThrowIfNull(staticItemData);
        return Storage.GetActorForm(staticItemData.ObjectType).GetFormAtPos(staticItemData.currentPosition);
    }

    // Uses a copy, since items is usually the map's own list, which changes when a thing goes into a bubble.
    static void Spawn<T>(IEnumerable<T> items, Action<T> spawn)
    {
        foreach (var item in items.ToList())
        {
            try { spawn(item); }
            catch (Exception e) { Log.Error(e); }
        }
    }
}
