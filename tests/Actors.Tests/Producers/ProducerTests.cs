using Config.Tests;
using static Qel.Vo.ActorStaticType;

namespace Actors.Tests.Producers;

/// <summary>Producers stand on a small meadow of the real game and are told that seconds have passed.</summary>
public sealed class ProducerTests : FieldTest
{
    // Time passes only when a test calls Pass.
    public ProducerTests() : base(1, ".......", ".......", ".......", ".......", ".......", ".......", "...o...") => TimeController.IsGameplayPaused = true;

    static ActorStaticType[] Lying(ActorStatic producer) => [.. Layer.StaticActors.Where(actor => actor != producer).Select(actor => actor.StaticData!.ObjectType)];

    [Theory]
    [InlineData(Dark_tree_1, 500, 800, new[] { Coin_gold, Random_nest })]
    [InlineData(DragonTrees_4, 400, 700, new[] { Coin_gold, DragonSeed, Crystals_1 })]
    [InlineData(Dead_tree_1, 600, 1000, new[] { Mushrooms_1 })]
    [InlineData(Mushroom_bushes_1, 700, 900, new[] { Fluff_1 })]
    [InlineData(Puddle_1, 300, 500, new[] { water_2 })]
    public void What_a_producer_lays_down_and_when(ActorStaticType type, int least, int most, ActorStaticType[] possible)
    {
        var producer = Put(type, 3, 3);
        // A new puddle gives something at once.
        if (type == Puddle_1) Pass(1);
        var before = Lying(producer).Length;
        for (var round = 1; round <= 5; round++)
        {
            Pass(least - 1);
            Assert.Equal(before, Lying(producer).Length);
            Pass(most - least + 1);
            Assert.True(Lying(producer).Length > before);
            before = Lying(producer).Length;
        }
        Assert.All(Lying(producer), lies => Assert.Contains(lies, possible));
    }

    [Theory]
    [InlineData(-1, 0, 0)]
    [InlineData(9_000, 1, 1)]
    [InlineData(7_500, 3, 4)]
    [InlineData(450, 0, 0)]              // seconds left, from a save of the time when the tree did not count time elsewhere
    public void What_fell_from_a_glowcap_tree_while_the_player_was_elsewhere_lies_there(int saved, int least, int most)
    {
        PlayerProfile.Instance.AnalyticModel.PlayedMilliseconds = 9_500_000;
        var tree = (ActorRangePlayTimeSpawnerStatic)Put(Mushroom_tree_1, 3, 3);
        tree.ActorTime!.Time = saved;
        tree.Init();
        Assert.InRange(Lying(tree).Length, least, most);
        Assert.All(Lying(tree), lies => Assert.Equal(Mushrooms_2_1, lies));
        Assert.InRange(tree.ActorTime.Time, 9_501, 10_500);
    }

    [Fact]
    public void A_fountain_gives_its_stock_when_it_is_touched_and_fills_up_again()
    {
        var well = (ActorStaticQuestFountain)Put(Quest_fountain, 2, 2);
        Game.Run(3);
        Assert.NotNull(well.Object.FindBelow<Puppet>()!.Sprite.Name);
        Assert.Equal([Crystals_2, Crystals_2, Crystals_2], Lying(well));
        for (var i = 0; i < 4; i++) new OnBeginDragActor(well).Invoke();
        Assert.Equal(0, well.FountainData.ItemCount);
        Assert.InRange(Lying(well).Length, 9, 12);
        for (var i = 0; i < 6; i++) Pass(600);
        Assert.Equal(4, well.FountainData.ItemCount);
        Assert.True(well.ItemReadyPopup!.Object.Active);
    }

    [Fact]
    public void A_bush_gives_a_mushroom_for_each_tug()
    {
        var bush = Put(Mushroom_bushes_1, 3, 3);
        for (var i = 0; i < 4; i++) new OnBeginDragActor(bush).Invoke();
        Assert.Equal([Mushrooms_1, Mushrooms_1, Mushrooms_1], Lying(bush));
        Pass(1);
        Pass(299);
        new OnBeginDragActor(bush).Invoke();
        new OnBeginDragActor(bush).Invoke();
        Assert.Equal(4, Lying(bush).Length);
    }

    [Fact]
    public void A_sprinkler_waters_dry_land_even_after_a_save()
    {
        var sprinkler = Put(Water_generator_1, 3, 3);
        var dry = FieldHost.Field.GroundLayer.GetTileData(new(3, 0))!;
        dry.EnergyLock = 50;
        Pass(89);
        Game.Run(4);
        Assert.Equal(0, dry.CurEnergy);
        Pass(1);
        Game.WaitFor(() => dry.CurEnergy == 7, 4);
        Assert.Equal(90, ((WaterGeneratorItemData)sprinkler.Data!).CurrentTimer);
    }

    [Fact]
    public void A_hill_breathes_out_clouds_and_mushrooms_ripen()
    {
        Put(Weather_hill, 1, 1);
        var ring = Put(Mushrooms_4, 5, 5);
        var ripe = (HarvestByTimeItemData)ring.Data!;
        Pass(1);
        Assert.True(ripe.IsReadyToCollect);
        ring.OnCollect();
        Pass(898);
        Assert.False(ripe.IsReadyToCollect);
        Assert.Empty(Layer.DynamicActors);
        Pass(2);
        Assert.True(ripe.IsReadyToCollect);
        Assert.Equal(ActorDynamicType.Cloud, Assert.Single(Layer.DynamicActors).DataDynamic!.ObjectType);
    }

    [Fact]
    public void A_period_without_length_does_not_hang_the_load()
    {
        Tables.Fill(ActorConfigStorage.Instance, new StaticActorConfig { ID_Object = (int)Weather_hill, Type = Weather_hill, ParamName_1 = "spawning_object_id", ParamValue_1 = "21" });
        PlayerProfile.Instance.AnalyticModel.PlayedMilliseconds = 400L * 3_600_000;
        Layer.AddItemToGame(new WeatherHillItemData(new(1, 1), Weather_hill) { Time = -2 }, SpawnCause.Undefined);
        Assert.Equal(3, Layer.DynamicActors.Count);
        var tree = new ActorRangePlayTimeSpawnerStatic { TransferObjectType = Fluff_1 };
        Layer.Object.Add(tree);
        tree.Configurate(new DeathTreeItemData(new(5, 5), Weather_hill) { Time = 0 });
        Assert.InRange(Layer.StaticActors.Count, 1, 49);
    }
}
