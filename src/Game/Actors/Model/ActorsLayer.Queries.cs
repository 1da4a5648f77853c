namespace Qel.Vo;

// Finds actors on the field.
public sealed partial class ActorsLayer
{
    /// <summary>Returns a new list.</summary>
    public IReadOnlyList<Actor> GetAllActors() => [.. DynamicActors, .. StaticActors];

    public ActorStatic? GetStaticActorAt(Cell cell) => GetTileAt<ActorStatic>(cell);

    public ActorStatic? GetStaticActorAt(Vector3 worldPos) => GetStaticActorAt(CellConverter.WorldToCell(worldPos));

    /// <summary>Null when the player is holding the thing.</summary>
    public ActorStatic? GetPlantAt(Cell cell) => GetStaticActorAt(cell) is { IsUserInteracted: false } actor ? actor : null;

    public ActorAnimal? GetActorAnimalById(ulong id)
    {
        foreach (var actor in DynamicActors) if (actor.Data is AnimalItemData data && data.Id == id) return actor as ActorAnimal;
        return null;
    }

    public List<ActorBugEnemy> GetAllDynamicEnemies() => [.. DynamicActors.OfType<ActorBugEnemy>()];

    public ActorBugEnemy? GetEnemyByDistance(Vector3 position, float distance)
    {
        var (nearest, least) = (default(ActorBugEnemy), distance * distance);
        foreach (var actor in DynamicActors)
        {
            if (actor is not ActorBugEnemy enemy) continue;
            var square = Vector3.DistanceSquared(enemy.TransformPosition, position);
            if (square > least || nearest != null && square == least) continue;
            (nearest, least) = (enemy, square);
        }
        return nearest;
    }

    public int GetAnimalPower()
    {
        var power = 0;
        foreach (var actor in DynamicActors) power += actor.Config?.Animal_points ?? 0;
        return power;
    }

    public List<Actor> GetAvailableToTradeActors(Enum actorType)
    {
        IReadOnlyList<Actor> actors = actorType is ActorStaticType ? StaticActors : DynamicActors;
        return [.. actors.Where(actor => actor.Data!.IsCurType(actorType) && Core.GroundLayer.IsAvailableToAction(actor.TilePosition))];
    }

    public ActorStaticStorageData? GetTileDataByIndex(int indx) => Storage.GetStorageData((ActorStaticType)indx);
}
