using Engine;
using Gallery;
using Qel.Vo;
using Qel.Vo.Data;
using static Engine.Words;

namespace Bench.Budgets;

/// <summary>Six hundred resting things on the ground, most of them in view.</summary>
sealed class Things : Budget
{
    const int Side = 25;

    static readonly ActorStaticType[] _kinds =
    [
        ActorStaticType.Plant_1, ActorStaticType.Plant_4, ActorStaticType.Stone_1, ActorStaticType.Fruit_tree_1, ActorStaticType.Coin_gold,
        ActorStaticType.Birdhouse_1, ActorStaticType.Dry_bush, ActorStaticType.chicken_egg1, ActorStaticType.Bricks_3, ActorStaticType.Chest_wooden_1,
    ];

    public override IEnumerable<Line> Measure()
    {
        var map = Land.Map(0, -Side / 2, -Side / 2, GlobalEnums.TileSubType.CampGrass, [.. Enumerable.Repeat(new string('.', Side), Side)]);
        foreach (var (i, tile) in map.Tiles.Take(600).Index()) map.StaticObjects.Add(ActorDataCreator.GenerateStaticItemData(tile.position, _kinds[i % _kinds.Length]));
        var land = new Land(map, Biome.Camp);
        Stage.Open(() => Layers([new Camera { Size = 360 / 51.2f, RestingSizes = [360 / 51.2f] }, land]));
        yield return new(land.SetupMilliseconds, 400, $"ms to put {land.ActorsLayer.StaticActors.Count} things and their ground on the field for the first time");
        yield return new(Stage.Garbage(300, Stage.Frame), 0, "bytes left behind by a frame at rest");
        var frames = Stage.Time(300, Stage.Frame);
        yield return new(frames[frames.Count * 95 / 100], 8.3, $"ms in 95 of 100 frames at rest; half take {frames[frames.Count / 2]:0.0}");
    }
}
