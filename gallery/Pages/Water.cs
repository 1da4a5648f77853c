using Engine;
using Qel.Vo;
using Qel.Vo.Data;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>Water that is tapped, a little and a lot, until all land is green.</summary>
sealed class Water : PlacePage
{
    protected override int UsualLevel => 1;
    protected override MapData Map => Dry();

    protected override async Task Play(SceneObject guide)
    {
        foreach (var water in FieldHost.Field.ActorsLayer.StaticActors.Where(thing => thing.Object.Find<OnTapWater>() != null).ToList())
        {
            water.OnTapAction();
            await Wait.Seconds(4);
        }
    }

    static MapData Dry()
    {
        var map = Land.Map(1, -5, -4, GlobalEnums.TileSubType.Default,
        [
            "..........",
            ".oooooooo.",
            ".oooooooo.",
            ".ooo..ooo.",
            ".oo....oo.",
            ".ooo..ooo.",
            ".oooooooo.",
            ".oooooooo.",
            "..........",
        ]);
        foreach (var tile in map.Tiles.Where(tile => tile.IsCanBeHealed())) tile.EnergyLock = 1 + Math.Abs(tile.position.X % 3);
        (ActorStaticType Type, int X, int Y)[] things = [(water_1, 0, 0), (water_2, -1, 0), (water_3, 0, 1), (water_3, -1, -1), (water_4, 1, 0), (Plant_2, 2, 0), (Plant_4, 0, 2), (Stone_2, -2, -1), (chicken_egg1, -3, 0), (Fruit_tree_3, 2, 2), (Dry_bush, -1, 3), (Coin_gold, 1, -2), (Chest_wooden_1, -2, 2)];
        map.StaticObjects.AddRange(things.Select(thing => ActorDataCreator.GenerateStaticItemData(new(thing.X, thing.Y), thing.Type)));
        return map;
    }
}
