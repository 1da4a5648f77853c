using static Qel.Vo.ActorStaticType;

namespace Interaction.Tests.Taps;

public sealed class BubbleTests() : TapTest(1, "......", "......", "......", ".....o")
{
    static readonly Vector3 _air = new(2, 1, 0);

    static ActorDynamic Float(params ActorStaticType[] items) => Layer.SpawnNewBubbleWithItems(_air, items)!;

    [Fact]
    public void A_bubble_keeps_what_finds_no_room()
    {
        var bubble = Float(Plant_1, Plant_2, Totem);
        Crowd(1);
        bubble.OnTapAction();
        Assert.Equal([Plant_1, Totem], Assert.Single(Bubbles).Actors.Select(item => item.CurType).Cast<ActorStaticType>());
        Assert.Equal(1, Count(Plant_2));
        Assert.Equal("2", bubble.GetActorComponent<BubbleItemsCounter>()!._counter.Content);
        Clear();
        bubble.OnTapAction();
        Assert.Empty(Bubbles);
        Assert.Equal((1, 1), (Count(Plant_1), Count(Totem)));
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void A_big_bubble_is_paid_thing_by_thing_and_never_twice_on_the_same_tile()
    {
        Purse[ResourceType.Crystal] = 40;
        var data = (BigBubbleItemData)ActorDataCreator.GenerateDynamicItemData(ActorDynamicType.Big_bubble, _air);
        data.AddToSpawn([Plant_6, Plant_6, Plant_6]);
        var bubble = (ActorDynamic)Layer.AddItemToGame(data, SpawnCause.Merge)!;
        Game.Run();
        bubble.Object.Find<OnTapBigBubble>()!.PopBubble();
        Assert.Equal((2, 4, 1), (Count(Plant_6), Purse[ResourceType.Crystal], data.Actors.Count));
        Assert.Equal(2, Layer.StaticActors.Select(actor => actor.TilePosition).Distinct().Count());
        Game.Now += TimeSpan.FromHours(1);
        Pass(1);
        Assert.Empty(Layer.DynamicActors);
    }

    [Fact]
    public void A_chain_of_merges_gives_water_that_heals_at_once()
    {
        var dry = Ground.GetTileData(new(5, 0))!;
        dry.EnergyLock = 5;
        foreach (var (chain, water) in new[] { (0, 0), (1, 3), (2, 5), (4, 8), (20, 12) }) Assert.Equal(water, BubbleSpawnController.GetWaterCount(chain));
        new ChainMergeEvent(4, new(2, 2)).Invoke();
        Assert.Equal(8, Assert.Single(Bubbles).Actors.Count);
        Assert.Single(Layer.DynamicActors).OnTapAction();
        Game.WaitFor(dry.IsAlive, 5);
        Assert.Empty(Layer.DynamicActors);
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void A_gift_on_dry_land_floats_when_the_land_is_alive()
    {
        Layer.AddItemToGame(new StaticSpawnerItemData(new(5, 0), StaticBubble).AddToSpawn([Coin_gold, Plant_3]), SpawnCause.Undefined);
        Ground.GetTileData(new(5, 0))!.EnergyLock = 2;
        Game.Run(.5f);
        new OnHealEvent { TileData = Ground.GetTileData(new(1, 1))! }.Invoke();
        Assert.Equal(1, Count(StaticBubble));
        Ground.GetTileData(new(5, 0))!.HealAbsolute();
        Assert.Equal([Coin_gold, Plant_3], Assert.Single(Bubbles).Actors.Select(item => item.CurType).Cast<ActorStaticType>());
        Game.Run(.5f);
        Assert.Single(Bubbles);
        Assert.Equal(0, Count(StaticBubble));
    }
}
