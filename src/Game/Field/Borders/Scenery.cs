namespace Qel.Vo;

/// <summary>Scatters islets, reeds, rocks and little boats over the sea around the land. Equal pieces lie far apart, and the same map always gets the same scenery.</summary>
static class Scenery
{
    const int Near = 1, Far = 6, Room = 2, Berth = 3, Apart = 6, FarApart = 13;

    internal const GlobalEnums.TileSubType
        Reeds = GlobalEnums.TileSubType.CampBorderSmall, Rocks = GlobalEnums.TileSubType.CampBorderRock, Angler = GlobalEnums.TileSubType.CampBorderRockBig,
        LeafBoat = GlobalEnums.TileSubType.CampBorderSand, PaperBoat = GlobalEnums.TileSubType.CampBorderSandBig, Path = GlobalEnums.TileSubType.CampEmpty;

    // These kinds never lie on land, so their numbers start above those of the ground.
    internal const GlobalEnums.TileSubType
        Lilies = (GlobalEnums.TileSubType)100, Buoy = (GlobalEnums.TileSubType)101, Bottle = (GlobalEnums.TileSubType)102, Whale = (GlobalEnums.TileSubType)103,
        Lighthouse = (GlobalEnums.TileSubType)104, Palm = (GlobalEnums.TileSubType)105, Hermit = (GlobalEnums.TileSubType)106, Mushrooms = (GlobalEnums.TileSubType)107;

    // Kinds for each distance from the land.
    static readonly GlobalEnums.TileSubType[] _shallows = [Reeds, Rocks, Lilies], _bay = [LeafBoat, PaperBoat, Buoy, Bottle, Mushrooms, Rocks], _openSea = [Lighthouse, Angler, Whale, Palm, Hermit, Mushrooms, LeafBoat];

    /// <summary>Creates the scenery for a map, but none on covered cells and none near the taken ones.</summary>
    internal static List<TileDataBase> Around(MapData map, Func<Cell, bool> isCovered, params ReadOnlySpan<Cell> taken)
    {
        var distances = DistancesFrom(map.Tiles);
        var free = distances.Where(place => place.Value > Near && !isCovered(place.Key)).Select(place => place.Key).ToHashSet();
        foreach (var cell in taken) free.RemoveWhere(place => Distance(place, cell) <= Berth);
        var scenery = new List<TileDataBase>();
        foreach (var cell in free.OrderBy(LuckOf).ToList())
        {
            if (!free.Contains(cell)) continue;
            if (KindAt(cell, distances[cell], LuckOf(cell), scenery) is { } kind) scenery.Add(new(GlobalEnums.TileType.alive, kind, default, cell));
            free.RemoveWhere(place => Distance(place, cell) <= Room);
        }
        return scenery;

        uint LuckOf(Cell cell) => GroundVisualData.Scatter(cell + new Cell(map.ID * 64, 0));
    }

    // The kind whose nearest equal piece is farthest away; null (open water) when even that piece is too near.
    static GlobalEnums.TileSubType? KindAt(Cell cell, int fromLand, uint luck, List<TileDataBase> scenery)
    {
        var kinds = fromLand switch { 2 => _shallows, 3 => _bay, _ => _openSea };
        var first = (int)(luck >> 20) % kinds.Length;
        var kind = kinds[first..].Concat(kinds[..first]).MaxBy(DistanceToNext);
        return DistanceToNext(kind) < (kinds == _openSea ? FarApart : Apart) ? null : kind;

        int DistanceToNext(GlobalEnums.TileSubType kind) =>
            scenery.Where(piece => piece.TileSubType == kind).Select(piece => Distance(piece.position, cell)).DefaultIfEmpty(int.MaxValue).Min();
    }

    static Dictionary<Cell, int> DistancesFrom(IReadOnlyCollection<TileData> land)
    {
        var distances = land.ToDictionary(tile => tile.position, _ => 0);
        var edge = new Queue<Cell>(distances.Keys);
        while (edge.TryDequeue(out var cell))
            foreach (var step in Directions.Directions8)
                if (distances[cell] < Far && distances.TryAdd(cell + step, distances[cell] + 1)) edge.Enqueue(cell + step);
        return distances;
    }

    static int Distance(Cell one, Cell other) => Math.Max(Math.Abs(one.X - other.X), Math.Abs(one.Y - other.Y));
}
