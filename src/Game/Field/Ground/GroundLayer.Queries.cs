namespace Qel.Vo;

// Finds tiles by their state and by the things on them.
public sealed partial class GroundLayer
{
    static List<TileData> MapTiles => GameLevelManager.CurrentMapData!.Tiles;

    public GroundTileObject? GetTileAt(Vector3 worldPosition) => GetTileAt<GroundTileObject>(CellConverter.WorldToCell(worldPosition));

    public TileData? GetTileData(Cell cell) => GetTileAt<GroundTileObject>(cell) is { } tile && tile.IsAlive() ? tile.Data : null;

    public bool IsGameTile(Cell cell) => GetTileData(cell) is { IsBackground: false };

    public bool IsLandAlive(Cell cell) => GetTileData(cell)?.IsAlive() == true;

    public bool IsLandAlive(ActorStatic actor)
    {
        foreach (var cell in actor.ActorForm.GetFormPosWithCache(actor.TilePosition)) if (!IsLandAlive(cell)) return false;
        return true;
    }

    public bool IsActorOnAliveTile(ActorStatic actor) => actor.IsAvailableToAction();

    public bool IsAvailableToAction(TileData? tile) => tile is { IsAvailableToAction: true };

    public bool IsAvailableToAction(Cell cell) => IsAvailableToAction(GetTileData(cell));

    public bool IsFreeAlive(TileData? tile) => IsAvailableToAction(tile) && !LayersContainer.ActorsLayer.GetStaticActorAt(tile!.position).IsAlive();

    public bool HasFreeAliveTiles()
    {
        foreach (var tile in MapTiles) if (IsFreeAlive(tile)) return true;
        return false;
    }

    public bool IsAllOpenTileIsHealed()
    {
        foreach (var tile in MapTiles) if (!tile.IsUnderClouds && !tile.IsAlive()) return false;
        return true;
    }

    public bool IsNoLockedTilesAmongOpen()
    {
        foreach (var tile in MapTiles) if (!tile.IsUnderClouds && !tile.IsHealed && !tile.IsDead) return false;
        return true;
    }

    /// <summary>The loaded tiles above, right, left and below.</summary>
    public List<TileData> GetNeighbours(Cell cell) => DataAt(Directions.Directions4.Select(step => cell + step));

    public List<TileData> GetNeighbours(TileDataBase tile) => GetNeighbours(tile.position);

    /// <summary>Free living tiles among the cell itself and its eight neighbours, in this order.</summary>
    public List<TileData> GetNeighboursFreeTileData(Cell centerPos) => DataAt(Directions.Directions8.Select(step => centerPos + step).Prepend(centerPos)).FindAll(IsFreeAlive);

    public List<TileData> GetTilesWithRule(Predicate<TileData> predicate) => MapTiles.FindAll(predicate);

    public List<TileData> GetFreeAliveTiles() => MapTiles.FindAll(IsFreeAlive);

    public List<TileData> GetFreeAliveTiles(IEnumerable<TileData> tiles) => [.. tiles.Where(IsFreeAlive)];

    public List<TileData> GetNearestFreeAliveTiles(Cell from) => Nearest(from, IsFreeAlive);

    public TileData? GetNearestFreeAliveTile(Cell from)
    {
        var (nearest, least) = (default(TileData), int.MaxValue);
        foreach (var tile in MapTiles)
        {
            var distance = SquareDistance(tile.position, from);
            if (distance < least && IsFreeAlive(tile)) (nearest, least) = (tile, distance);
        }
        return nearest;
    }

    public List<TileData> GetNearestDeadTiles(Cell from) => Nearest(from, tile => tile.IsDead);

    public List<TileData> GetNearestDeadNotHoleTiles(Cell from) => Nearest(from, tile => tile.IsDeadNotHole);

    public List<TileData> GetNearestLockedTiles(Cell from) => Nearest(from, tile => tile.IsCanBeHealed());

    /// <summary>The nearest living tiles that will be free after the planned drop.</summary>
    public List<TileData> GetNearestFreeTilesWithPotentialDrops(Cell from, DragAndDropProcessStatic process) =>
        Nearest(from, tile => tile.IsAlive() && process.IsTileEmptyWithMoves(tile.position) && !tile.Locker.HaveLock<TileGameplayLock>() && !tile.Locker.HaveLock<DropTileLock>());

    /// <summary>Living tiles with a thing that has a component of this class.</summary>
    public List<TileData> GetTilesWithActor<T>() where T : class =>
        MapTiles.FindAll(tile => LayersContainer.ActorsLayer.GetStaticActorAt(tile.position) is { } actor && actor.IsAlive() && actor.Object.Find<T>() != null && IsLandAlive(actor));

    /// <summary>The centre of all land without clouds, where bubbles are easily seen.</summary>
    public Vector3 GetMiddleOfOpenLand()
    {
        var open = MapTiles.FindAll(tile => !tile.IsUnderClouds);
        return CellConverter.CellToWorld(open.Count == 0 ? default : new(open.Sum(tile => tile.position.X) / open.Count, open.Sum(tile => tile.position.Y) / open.Count));
    }

    public TileData GetRandomUnclouded() => MapTiles.FindAll(tile => !tile.IsUnderClouds).Random();

    List<TileData> DataAt(IEnumerable<Cell> cells) => [.. cells.Select(GetTileData).OfType<TileData>()];

    static List<TileData> Nearest(Cell from, Predicate<TileData> rule) => Sort(MapTiles.FindAll(rule), from);

    static List<TileData> Sort(List<TileData> tiles, Cell from)
    {
        tiles.Sort((one, other) => SquareDistance(one.position, from).CompareTo(SquareDistance(other.position, from)));
        return tiles;
    }

    static int SquareDistance(Cell one, Cell other)
    {
        var way = one - other;
        return way.X * way.X + way.Y * way.Y + way.Z * way.Z;
    }
}
