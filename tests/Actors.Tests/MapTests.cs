using Config.Tests;
using Gallery;
using static Qel.Vo.ActorStaticType;

namespace Actors.Tests;

public sealed class MapTests
{
    [Fact]
    public void A_map_that_is_played_and_saved_again_and_again_keeps_its_things()
    {
        Tables.FillAll(Path.Combine(AppContext.BaseDirectory, "content", "Configs"));
        if (!PlayerProfile.IsConfigurated) PlayerProfile.Initialize(null);
        var map = Land.Map(0, 0, 0, GlobalEnums.TileSubType.CampGrass, [.. Enumerable.Repeat(new string('.', 12), 10), "############"]);
        ActorStaticType[] types = [Plant_1, Chicken_nest, chicken_egg1, Birdhouse_1, Coin_storage_1, Fruit_tree_1, Puddle_1, Chest_wooden_1, Stone_obstacle_1, ExtraResource];
        foreach (var (x, type) in types.Index())
            for (var y = 0; y < 10; y += 2) map.StaticObjects.Add(ActorDataCreator.GenerateStaticItemData(new(x, y), type));
        map.StaticObjects.Add(ActorDataCreator.GenerateStaticItemData(new(10, 4), Totem));
        map.StaticObjects.Add(ActorDataCreator.GenerateStaticItemData(new(0, 0), Stone_2));         // its tile is taken
        map.StaticObjects.Add(ActorDataCreator.GenerateStaticItemData(new(11, 7), Totem_2));        // it reaches over the edge
        map.DynamicObjects.Add(ActorDataCreator.GenerateDynamicItemData(ActorDynamicType.duck2, new(1, 2, 0)));

        var first = "";
        for (var round = 0; round < 5; round++)
        {
            using var host = new HeadlessHost(() => new Land(map, Biome.Camp));
            host.WaitFor(() => Scene.First<Land>()!.GroundLayer.IsConfigurated);
            new SavePrepareEvent().Invoke();
            Assert.Equal(map.StaticObjects.Count, Scene.First<Land>()!.ActorsLayer.StaticActors.Count);
            map = (MapData)SavedGraphReader.Read(SavedGraphWriter.Write(map));
            if (round == 0) first = Inventory(map);
            Assert.Equal(first, Inventory(map));
        }
        Assert.Equal(51, map.StaticObjects.Count);
        Assert.Equal([Stone_2, Totem_2], map.DynamicObjects.OfType<DynamicBubbleItemData>().SelectMany(bubble => bubble.Actors).Select(item => item.CurType));
    }

    static string Inventory(MapData map) => string.Join("\n",
    [
        .. map.StaticObjects.Select(item => $"{item} {item.currentPosition}").Order(),
        .. map.DynamicObjects.Select(item => $"{item} {item.currentPosition}").Order(),
    ]);
}
