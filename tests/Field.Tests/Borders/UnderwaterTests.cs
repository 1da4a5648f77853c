/*
 * Checks on a small reef map that a thing of the reef gets an UnderwaterItem, whether it comes
 * with the map or is spawned later, and that a bubble gets none.
 */
using Gallery;

namespace Field.Tests.Borders;

public sealed class UnderwaterTests
{
    [Fact]
    public void Things_of_the_reef_stand_in_water_and_bubbles_do_not()
    {
        var map = Land.Map(20000, 0, 0, GlobalEnums.TileSubType.AtlantisUnderWaterNormal, "...", "...");
        map.StaticObjects.Add(ActorDataCreator.GenerateStaticItemData(new(0, 0), (ActorStaticType)20004));
        map.StaticObjects.Add(((StaticSpawnerItemData)ActorDataCreator.GenerateStaticItemData(new(1, 0), ActorStaticType.StaticBubble)).AddToSpawn(ActorStaticType.Plant_1));
        var land = new Land(map, Biome.Atlantis);
        using var host = new HeadlessHost(() => land);
        host.WaitFor(() => land.GroundLayer.IsConfigurated);
        // The map holds two things, so a single item means that the bubble was passed over.
        Assert.Equal(Art.underwater, Assert.Single(Scene.All<UnderwaterItem>())._spriteRenderer.Sprite);

        var later = land.ActorsLayer.SpawnNewStaticActor((ActorStaticType)20004, new(2, 1), SpawnCause.Undefined)!;
        // The item of a thing spawned later is looked up only after a frame has run.
        host.Run();
        var item = later.Object.FindBelow<UnderwaterItem>()!;
        Assert.Equal(-11, item._spriteRenderer.Order);
        Assert.Empty(host.Errors);
    }
}
