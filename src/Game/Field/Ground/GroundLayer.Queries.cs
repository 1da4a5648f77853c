namespace Qel.Vo;

// Where there is room, and land that is the player's.
public sealed partial class GroundLayer
{
    public TileData? GetTileData(Cell cell) => GetTileAt<GroundTileObject>(cell)?.Data;

    public bool IsAvailableToAction(TileData? tile) => tile is { IsAvailableToAction: true };

    public bool IsAvailableToAction(Cell cell) => IsAvailableToAction(GetTileData(cell));

    public bool IsFreeAlive(TileData? tile) => IsAvailableToAction(tile) && !LayersContainer.ActorsLayer.GetStaticActorAt(tile!.position).IsAlive();

    public bool HasFreeAliveTiles()
    {
        foreach (var tile in GameLevelManager.CurrentMapData!.Tiles) if (IsFreeAlive(tile)) return true;
        return false;
    }

    public List<TileData> GetNearestFreeAliveTiles(Cell from) =>
        [.. GameLevelManager.CurrentMapData!.Tiles.Where(IsFreeAlive).OrderBy(tile => SquareDistance(tile.position, from))];

    public TileData? GetNearestFreeAliveTile(Cell from) =>
        GameLevelManager.CurrentMapData!.Tiles.Where(IsFreeAlive).MinBy(tile => SquareDistance(tile.position, from));

    /// <summary>Free living tiles round all cells of an actor, the nearest first.</summary>
    public List<TileData> GetFreeTileByRadius(ActorStatic actor, int radius)
    {
        var found = new HashSet<TileData>();
        foreach (var cell in actor.ActorForm.GetFormPosWithCache(actor.TilePosition))
            for (var x = -radius; x <= radius; x++)
                for (var y = -radius; y <= radius; y++)
                    if (GetTileData(cell + new Cell(x, y)) is { } tile && IsFreeAlive(tile)) found.Add(tile);
        return [.. found.OrderBy(tile => SquareDistance(tile.position, actor.TilePosition))];
    }

    public bool IsLandAlive(Cell cell) => GetTileData(cell)?.IsAlive() == true;

    public List<TileData> GetNearestLockedTiles(Cell from) =>
        [.. GameLevelManager.CurrentMapData!.Tiles.Where(tile => tile.IsCanBeHealed()).OrderBy(tile => SquareDistance(tile.position, from))];

    public bool IsNoLockedTilesAmongOpen() => GameLevelManager.CurrentMapData!.Tiles.TrueForAll(tile => tile.IsUnderClouds || tile.IsHealed || tile.IsDead);

    public List<TileData> GetNeighbours(Cell cell) =>
        [.. new[] { new Cell(0, 1), new Cell(1, 0), new Cell(-1, 0), new Cell(0, -1) }.Select(step => GetTileData(cell + step)).OfType<TileData>()];

    static int SquareDistance(Cell one, Cell other)
    {
        var way = one - other;
        return way.X * way.X + way.Y * way.Y;
    }
}
