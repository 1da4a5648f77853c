using System.Diagnostics;
using System.Numerics;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Data;

namespace Bench.Budgets;

/// <summary>Serialising the full camp on the main thread, and reading it back.</summary>
sealed class Save : Budget
{
    const int Tiles = 781, Things = 600, Birds = 100, Rounds = 60;

    public override IEnumerable<Line> Measure()
    {
        var (saver, map, profile) = (new BinarySaverBytes(), Camp(), new PlayerProfile());
        var bytes = saver.SaveData(map);
        yield return new(Median(() => { saver.SaveData(map); saver.SaveData(profile); }), 3, $"ms to write {bytes.Length / 1024} KB");
        yield return new(Median(() => Task.Run(() => saver.LoadData<MapData>(bytes)).GetAwaiter().GetResult()), 100, "ms to read");
    }

    static double Median(Action work)
    {
        var times = new double[Rounds];
        for (var i = 0; i < Rounds * 2; i++)
        {
            var start = Stopwatch.GetTimestamp();
            work();
            if (i >= Rounds) times[i - Rounds] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        return times.Order().ElementAt(Rounds / 2);
    }

    static MapData Camp()
    {
        var tiles = Enumerable.Range(0, Tiles).Select(i => new TileData(default, default, default, new(i % 40, i / 40))).ToList();
        var types = Enum.GetValues<ActorStaticType>();
        return new()
        {
            Tiles = tiles,
            PositionsToTiles = tiles.ToDictionary(tile => tile.position),
            TileGroups = new HashSet<int>(Enumerable.Range(0, 60)),
            StaticObjects = [.. Enumerable.Range(0, Things).Select(i => ActorDataCreator.GenerateStaticItemData(new(i % 40, i / 40), types[i % types.Length]))],
            DynamicObjects = [.. Enumerable.Range(0, Birds).Select(i => ActorDataCreator.GenerateDynamicItemData((ActorDynamicType)(i % 100 + 1), new(i, 0, 0)))],
        };
    }
}
