using static Qel.Vo.ActorStaticType;

namespace Presentation.Tests;

public sealed class FieldDropTests() : FieldTest("...", "...", "...")
{
    static FieldDropSpawner Drops => Scene.AllOpen[0].Container.Get<FieldDropSpawner>();

    [Fact]
    public void A_reward_is_on_the_map_at_once_and_is_seen_when_it_lands()
    {
        var count = GameLevelManager.CurrentMapData!.StaticObjects.Count;
        var (star, other) = ((ActorStatic)Drops.DropItem(Star_1, new(4, 4, 0))!, (ActorStatic)Drops.DropItem(Star_1, new(4, 4, 0))!);
        Assert.NotEqual(star.TilePosition, other.TilePosition);
        Assert.Equal((count + 2, true, false), (GameLevelManager.CurrentMapData.StaticObjects.Count, Drops.IsAnimatingNow, star.Object.Active));
        Assert.True(star.CurrentTileData!.Locker.HaveLock<TileGameplayLock>());
        TimeController.PauseTime();
        Game.Run(3.1f);
        TimeController.ResumeTime();
        Assert.Equal((false, true, false), (Drops.IsAnimatingNow, star.Object.Active, star.CurrentTileData!.Locker.HaveLock<TileGameplayLock>()));
        Game.Run(1);
        Assert.Null(Scene.Named("[Field Drop] Particle"));
    }

    [Fact]
    public void A_flight_that_is_cut_off_leaves_nothing_hidden_or_locked()
    {
        var well = (ActorStatic)Drops.DropItem(Quest_fountain, new(4, 4, 0))!;
        Game.Run(1);
        Assert.All(well.ActorForm.GetFormPos(well.TilePosition), cell => Assert.True(Ground.GetTileData(cell)!.Locker.HaveLock<TileGameplayLock>()));
        Scene.Named("[Field Drop] Particle")!.Destroy();
        Game.Run(.1f);
        Assert.Equal((false, true), (Drops.IsAnimatingNow, well.Object.Active));
        Assert.All(well.ActorForm.GetFormPos(well.TilePosition), cell => Assert.False(Ground.GetTileData(cell)!.Locker.HaveLock<TileGameplayLock>()));
    }

    [Fact]
    public void Without_a_free_place_it_comes_in_a_bubble()
    {
        foreach (var tile in GameLevelManager.CurrentMapData!.Tiles) Put(Stone_1, tile.position.X, tile.position.Y);
        var bubble = Drops.DropItemScreenItem(Star_1, new(640, 360));
        Assert.Equal(ActorDynamicType.bubble, bubble!.Data!.CurType);
        Assert.False(Drops.IsAnimatingNow);
    }
}
