namespace Qel.Vo;

// Finds free places for new things.
public sealed partial class GroundLayer
{
    /// <summary>Free living tiles around all cells of an actor, the nearest first. The radius comes from the actor's row of the table.</summary>
    public List<TileData> GetFreeTileByRadius(ActorStatic actor) => actor.GetConfig() is StaticActorConfig { SpawnRadius: not 0 and var radius }
        ? GetFreeTileByRadius(actor, radius)
        : throw new InvalidOperationException($"Radius 0 for actor {actor.Data?.CurType}");

    public List<TileData> GetFreeTileByRadius(ActorStatic actor, int radius)
    {
        var (found, reach) = (new HashSet<TileData>(), new Cell(radius, radius));
        foreach (var cell in actor.ActorForm.GetFormPosWithCache(actor.TilePosition)) AddArea(found, cell - reach, cell + reach);
        return Sort([.. found], actor.TilePosition);
    }

    /// <summary>Free living tiles of the rectangle between two corners.</summary>
    public HashSet<TileData> GetSetTileDataByArea(Cell startPoint, Cell endPoint)
    {
        var found = new HashSet<TileData>();
        AddArea(found, startPoint, endPoint);
        return found;
    }

    /// <summary>Finds the first cell on which all cells of the type fit, and removes the used cells from the list.</summary>
    public bool TryGetActorSpawnPos(ActorStaticType type, List<Cell> newPoses, out Cell centerPos)
    {
        var (form, free) = (new ActorStaticForm(type), newPoses.ToHashSet());
        foreach (var cell in newPoses)
        {
            var covered = form.GetFormPosWithCache(cell);
            if (!covered.TrueForAll(free.Contains)) continue;
            centerPos = cell;
            newPoses.RemoveAll(covered.Contains);
            return true;
        }
        centerPos = default;
        return false;
    }

    /// <summary>Does the same with a set of cells; call it repeatedly to place several things.</summary>
    public static bool TryFindTilePosForActor(ActorStaticType staticObjectType, HashSet<Cell> possibleTiles, out Cell availablePos)
    {
        var form = new ActorStaticForm(staticObjectType);
        foreach (var cell in possibleTiles)
        {
            var covered = form.GetFormPosWithCache(cell);
            if (!covered.TrueForAll(possibleTiles.Contains)) continue;
            availablePos = cell;
            possibleTiles.ExceptWith(covered);
            return true;
        }
        availablePos = default;
        return false;
    }

    public bool TryFindTilePosForActor(ActorStaticType staticObjectType, Cell nearestPos, out Cell availablePos) =>
        TryFindTilePosForActor(staticObjectType, [.. LayersContainer.GroundLayer.GetNearestFreeAliveTiles(nearestPos).Select(tile => tile.position)], out availablePos);

    /// <summary>Free tiles near the nearest thing of the same merge chain. When there is none, returns false and tiles near the cell itself.</summary>
    public bool TryGetNearestStaticChainTile(Enum actorType, Cell targetPosition, out List<TileData> result)
    {
        var alike = FindNearestOfChain(actorType, targetPosition);
        result = GetNearestFreeAliveTiles(alike?.TilePosition ?? targetPosition);
        return alike != null;
    }

    ActorStatic? FindNearestOfChain(Enum actorType, Cell from)
    {
        if (actorType is not ActorStaticType type || ActorConfigStorage.Instance.GetStaticObject(type) is not { Merge_chain_id: not 0 and var chain }) return null;
        var (nearest, least) = (default(ActorStatic), int.MaxValue);
        foreach (var actor in LayersContainer.ActorsLayer.StaticActors)
        {
            var distance = SquareDistance(actor.TilePosition, from);
            if (distance < least && actor.GetConfig()?.Merge_chain_id == chain && IsActorOnAliveTile(actor)) (nearest, least) = (actor, distance);
        }
        return nearest;
    }

    void AddArea(HashSet<TileData> found, Cell from, Cell to)
    {
        for (var x = from.X; x <= to.X; x++)
            for (var y = from.Y; y <= to.Y; y++)
                if (GetTileData(new(x, y)) is { } tile && IsFreeAlive(tile)) found.Add(tile);
    }
}
