using static Qel.Vo.ActorStaticType;

namespace Actors.Tests.Birds;

/// <summary>A bird harvests on a small meadow of the real game. Whatever breaks its work off, nothing is lost and nothing stays locked.</summary>
public sealed class WorkTests : FieldTest
{
    readonly ActorStatic _plant;
    readonly ActorAnimal _bird;
    readonly ItemCollecting _pecking;
    readonly Branch _mind;
    int _harvests;

    public WorkTests() : base("o....", ".....", ".....", ".....")
    {
        Layer.Object.Add(new CampAnimalController());
        _plant = Put(Plant_3, 3, 2);
        _bird = Hatch(ActorDynamicType.duck1, 0, 0);
        // The test runs the bird's behaviour itself.
        _bird.AI.Enabled = false;
        _pecking = new(_bird, .5f, "peck");
        _mind = BT.Sequence().Do(
            BT.Action(new CollectingMove(_bird, 1, "go").Visit), BT.Action(_pecking.Visit),
            BT.Action(new DragMove(_bird, 1.8f, 1, new DragInterruptItemDrop(_bird, 3, "let go"), "carry").Visit), BT.Action(new ItemDrop(_bird, 3, "drop").Visit));
        this.On<HarvestEvent>(e => _harvests += e.State == HarvestEvent.HarvestState.Completed ? 1 : 0);
    }

    static MapData Map => GameLevelManager.CurrentMapData!;

    int Items => Map.StaticObjects.Count(item => item.ObjectType != Plant_3) + Map.DynamicObjects.OfType<DynamicBubbleItemData>().Count() + (_bird.IsAlive() && _bird.DataAnimal!.DraggedActorType != null ? 1 : 0);

    void WorkUntil(Func<bool> condition)
    {
        for (var i = 0; i < 3600 && !condition(); i++)
        {
            _mind.OnUpdate();
            Game.Run();
        }
        Assert.True(condition());
    }

    bool IsDoing<T>() => _bird.CurrentBehaviour is T { } and IDynamicActorBehaviour { State: NodeStates.RUNNING };

    void Begin(string step)
    {
        WorkUntil(() => step switch
        {
            "go" => IsDoing<CollectingMove>(),
            "peck" => IsDoing<ItemCollecting>(),
            "pick up" => _harvests == 1,
            "carry" => IsDoing<DragMove>(),
            _ => IsDoing<ItemDrop>(),
        });
        Game.Run(.25f);
    }

    void AssertNothingLost()
    {
        Game.Run(4);
        Assert.Equal(_harvests, Items);
        Assert.DoesNotContain(Map.Tiles, tile => tile.Locker.HaveAnyLock() || tile.LockSync.DropTarg.IsLocked);
        Assert.All(FieldHost.Field.ActorsLayer.StaticActors, thing => Assert.True(thing.VisualRoot.Active));
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void What_it_pecks_out_comes_to_lie_on_the_field_for_one_energy()
    {
        var energy = _bird.DataAnimal!.CurrentEnergy;
        WorkUntil(() => _harvests == 1);
        Assert.NotNull(_bird.DataAnimal.DraggedActorType);
        WorkUntil(() => _bird.DataAnimal.DraggedActorType == null);
        AssertNothingLost();
        Assert.Equal((1, energy - 1), (Items, _bird.DataAnimal.CurrentEnergy));
    }

    [Theory]
    [InlineData("go", 0)]
    [InlineData("peck", 0)]
    [InlineData("pick up", 1)]
    [InlineData("carry", 1)]
    [InlineData("drop", 1)]
    public void It_can_be_called_away_at_every_step(string step, int items)
    {
        Begin(step);
        _bird.CurrentBehaviour!.Stop();
        AssertNothingLost();
        Assert.Equal((items, null), (Items, _bird.DataAnimal!.DraggedActorType));
        Assert.False(_bird.AnimalVisual!.ProgressSlider.Object.Active);
    }

    [Theory]
    [InlineData("go", 0)]
    [InlineData("peck", 0)]
    [InlineData("pick up", 1)]
    [InlineData("carry", 1)]
    [InlineData("drop", 1)]
    public void It_can_leave_the_field_at_every_step(string step, int items)
    {
        Begin(step);
        _bird.ActorsLayer.DestroyActor(_bird, 0);
        AssertNothingLost();
        Assert.Equal(items, Items);
    }

    [Theory]
    [InlineData("go")]
    [InlineData("peck")]
    public void It_stops_when_its_plant_is_gone(string step)
    {
        Begin(step);
        _plant.ActorsLayer.DestroyActor(_plant, 0);
        for (var i = 0; i < 300; i++)
        {
            _mind.OnUpdate();
            Game.Run();
        }
        AssertNothingLost();
        Assert.Equal((0, NodeStates.FAILURE), (Items, _pecking.State));
    }

    [Fact]
    public void On_a_full_field_what_it_carries_goes_into_a_bubble()
    {
        Begin("carry");
        while (FieldHost.Field.GroundLayer.GetNearestFreeAliveTile(default) is { } tile) FieldHost.Field.ActorsLayer.SpawnNewStaticActor(Plant_3, tile.position, SpawnCause.Undefined);
        _bird.CurrentBehaviour!.Stop();
        Assert.Single(Map.DynamicObjects.OfType<DynamicBubbleItemData>());
        AssertNothingLost();
    }

    [Fact]
    public void It_leaves_alone_what_lies_about_in_plenty_unless_it_is_sent()
    {
        var (field, dry) = (FieldHost.Field, Map.Tiles.Single(tile => tile.TileType == GlobalEnums.TileType.locked));
        ActorStatic Drop() => field.ActorsLayer.SpawnNewStaticActor(water_1, field.GroundLayer.GetNearestFreeAliveTile(default)!.position, SpawnCause.Undefined)!;
        ActorStatic[] drops = [Drop(), Drop(), Drop(), Drop(), Drop()];
        WorkUntil(() => _harvests == 1 && Items == 6);

        // With ten drops lying there the bird brings no more, even though some land is dry.
        ActorStatic[] more = [Drop(), Drop(), Drop(), Drop(), Drop()];
        AssertIdle(1);
        foreach (var drop in more) field.ActorsLayer.DestroyActor(drop, 0);

        // Dry land under clouds does not count.
        dry.SetClouded(true);
        AssertIdle(1);

        _bird.TargetTile = _plant.CurrentTileData;
        var sent = new CollectingMoveSpecificTile(_bird, 1, "sent");
        sent.Visit();
        Game.WaitFor(() => sent.State == NodeStates.SUCCESS);

        foreach (var drop in drops[..3]) field.ActorsLayer.DestroyActor(drop, 0);
        WorkUntil(() => _harvests == 2);
    }

    [Fact]
    public void It_stops_when_all_kinds_together_cover_a_quarter_of_the_land()
    {
        var field = FieldHost.Field;
        ActorStatic[] laid = [.. new[] { water_2, water_2, water_3, Coin_bronze, Coin_silver, Coin_gold, Bricks_1, Bricks_1, Bricks_2, Crystals_1 }
            .Select(type => field.ActorsLayer.SpawnNewStaticActor(type, field.GroundLayer.GetNearestFreeAliveTile(default)!.position, SpawnCause.Undefined)!)];
        AssertIdle(0);
        field.ActorsLayer.DestroyActor(laid[0], 0);
        WorkUntil(() => _harvests == 1);
    }

    [Fact]
    public void It_counts_bricks_together_with_the_next_larger_ones()
    {
        var field = FieldHost.Field;
        field.ActorsLayer.DestroyActor(_plant, 0);
        Put(ActorConfigStorage.Instance.GetStaticObjects().First(row => DropConfigStorage.Instance.GetDropsByObjId(GlobalEnums.EventType.harvest, (int)row.Type) is [{ StaticDrop: Bricks_1 }, ..]).Type, 3, 2);
        // Larger ones are for houses and do not count.
        foreach (var type in new[] { Bricks_3, Bricks_2, Bricks_2, Bricks_2, Bricks_1 }) Lay(type);
        WorkUntil(() => _harvests == 1);
        AssertIdle(1);

        void Lay(ActorStaticType type) => field.ActorsLayer.SpawnNewStaticActor(type, field.GroundLayer.GetNearestFreeAliveTile(default)!.position, SpawnCause.Undefined);
    }

    [Fact]
    public void It_eats_no_fruit_that_the_trader_wants_unless_it_is_sent()
    {
        var field = FieldHost.Field;
        field.ActorsLayer.DestroyActor(_plant, 0);
        var apple = field.ActorsLayer.SpawnNewStaticActor(Fruit_from_tree_1, new(3, 2), SpawnCause.Undefined)!;
        PlayerProfile.Instance.LevelsModel.SetCompletedCount(5);
        var trade = PlayerProfile.Instance.QuestModel.TradeQuest;
        (trade.CurrentTask, trade.GotCount) = (new() { ItemType = Fruit_from_tree_1, Count = 2 }, 0);
        AssertIdle(0);

        _bird.TargetTile = apple.CurrentTileData;
        var sent = new CollectingMoveSpecificTile(_bird, 1, "sent");
        sent.Visit();
        Game.WaitFor(() => sent.State == NodeStates.SUCCESS);

        trade.GotCount = 2;
        WorkUntil(() => _harvests == 1);
    }

    void AssertIdle(int harvests)
    {
        for (var i = 0; i < 300; i++)
        {
            _mind.OnUpdate();
            Game.Run();
        }
        Assert.Equal((harvests, false), (_harvests, IsDoing<CollectingMove>()));
    }

    [Fact]
    public void A_place_that_is_left_keeps_in_its_record_what_a_bird_carries()
    {
        Begin("carry");
        var (things, data) = (Map.StaticObjects.Count, _bird.DataAnimal!);
        var left = Map;
        var way = FieldHost.GoTo(1);
        Game.WaitFor(() => way.IsCompleted, 60);
        Assert.Equal(things, left.StaticObjects.Count);
        Assert.NotNull(data.DraggedActorType);
    }
}
