namespace Qel.Vo;

/// <summary>Scatters reeds, rocks and little boats over the sea round a piece of land. The same map always gets the same.</summary>
static class Scenery
{
    const int Near = 1, Far = 5, Room = 2, Berth = 3;

    internal const GlobalEnums.TileSubType
        Reeds = GlobalEnums.TileSubType.CampBorderSmall, Rocks = GlobalEnums.TileSubType.CampBorderRock, Islet = GlobalEnums.TileSubType.CampBorderRockBig,
        LeafBoat = GlobalEnums.TileSubType.CampBorderSand, PaperBoat = GlobalEnums.TileSubType.CampBorderSandBig, Path = GlobalEnums.TileSubType.CampEmpty;

    /// <summary>Keeps away from places that are taken by something else.</summary>
    internal static List<TileDataBase> Around(IReadOnlyCollection<TileData> land, params ReadOnlySpan<Cell> taken)
    {
        var distances = DistancesFrom(land);
        var free = distances.Where(place => place.Value > Near).Select(place => place.Key).ToHashSet();
        foreach (var cell in taken) free.RemoveWhere(place => Distance(place, cell) <= Berth);
        var scenery = new List<TileDataBase>();
        foreach (var cell in free.OrderBy(GroundVisualData.Scatter).ToList())
        {
            if (!free.Contains(cell)) continue;
            if (KindAt(distances[cell], GroundVisualData.Scatter(cell) >> 20) is { } kind) scenery.Add(new(GlobalEnums.TileType.alive, kind, default, cell));
            free.RemoveWhere(place => Distance(place, cell) <= Room);
        }
        return scenery;
    }

    static GlobalEnums.TileSubType? KindAt(int fromLand, uint luck) => (fromLand, luck % 4) switch
    {
        (2, 0) => Rocks,
        (2, < 3) => Reeds,
        (3, 0) => LeafBoat,
        (3, 1) => Islet,
        (> 3, 0) => Islet,
        (> 3, 1) => PaperBoat,
        (> 3, 2) => Rocks,
        _ => null,
    };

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
