using static Qel.Vo.ActorStaticType;

namespace Interaction.Tests.Taps;

/// <summary>Things that give something when tapped, and again after some time.</summary>
public sealed class TimerTests() : TapTest(0, ".......", ".......", ".......", ".......", ".......", ".......", "......o")
{
    static ActorStaticType[] Lying(ActorStatic giver) => [.. Layer.StaticActors.Where(actor => actor != giver).Select(actor => actor.StaticData!.ObjectType)];

    static void Tap(Actor thing, int times)
    {
        for (var i = 0; i < times; i++) thing.OnTapAction();
    }

    // Columns: the thing, how much it gives at first, the seconds until another tap gives something, how much that is, and the possible types.
    [Theory]
    [InlineData(Fruit_tree_1, 3, 360, 1, new[] { Fruit_from_tree_1 })]
    [InlineData(Fruit_tree_9, 3, 90, 1, new[] { Fruit_from_tree_4 })]
    [InlineData(BBQ_grill_5, 3, 360, 1, new[] { BBQ_hamburger })]
    [InlineData(Toombstone_1, 0, 3600, 0, new ActorStaticType[0])]
    [InlineData(Toombstone_2, 1, 600, 1, new[] { Coin_silver, Coin_gold })]
    [InlineData(Large_skull, 0, 600, 1, new[] { Coin_4, Bricks_4 })]
    [InlineData(Small_totem_bear, 4, 3600, 0, new[] { Random_nest, Coin_5, Crystals_2 })]
    public void What_a_tap_gives_and_when_the_next_one_does(ActorStaticType type, int atOnce, int seconds, int later, ActorStaticType[] possible)
    {
        var giver = Put(type, 3, 3);
        Game.Run(.1f);
        Tap(giver, 5);
        Assert.Equal(atOnce, Lying(giver).Length);
        Pass(seconds - 1 - seconds / 5);
        var byItself = Lying(giver).Length;
        Tap(giver, 1);
        Assert.Equal(byItself, Lying(giver).Length);
        Pass(1 + seconds / 5);
        byItself = Lying(giver).Length;
        Tap(giver, 2);
        Assert.Equal(byItself + later, Lying(giver).Length);
        Assert.All(Lying(giver), lies => Assert.Contains(lies, possible));
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void A_gift_statue_is_smaller_when_half_is_gone_and_gives_nothing_without_room()
    {
        var statue = (ActorStatic)Layer.AddItemToGame(new TotemItemData(new(2, 2), Totem) { CountLeft = 5 }, SpawnCause.Undefined)!;
        var data = (TotemItemData)statue.Data!;
        Crowd(0);
        Tap(statue, 3);
        Assert.Equal(5, data.CountLeft);
        Clear();
        Game.Run(1);
        Assert.Equal(1, statue.Object.Scale.X);
        Tap(statue, 1);
        Game.Run(1);
        Assert.Equal(.7f, statue.Object.Scale.X, .001f);
        Restart();
        statue = Layer.StaticActors.Single(actor => actor.Data is TotemItemData);
        Game.Run(1);
        Assert.Equal(.7f, statue.Object.Scale.X, .001f);
        Tap(statue, 4);
        Assert.Equal(5, Layer.StaticActors.Count);
    }

    [Fact]
    public void A_greenhouse_gives_ten_plants_and_ten_more_by_itself_and_withers()
    {
        var house = Put(Greenhouse, 3, 3);
        Game.Run(1);
        Tap(house, 12);
        Assert.Equal(10, Lying(house).Length);
        house.SetDragged(true);
        Pass(5000);
        Assert.Equal(10, Lying(house).Length);
        house.SetDragged(false);
        foreach (var plant in Layer.StaticActors.Where(actor => actor != house).ToList()) Layer.DestroyActor(plant, 0);
        for (var second = 0; second < 1799; second += 7) Pass(7);
        Assert.InRange(Lying(house).Length, 8, 8);
        for (var second = 0; second < 910; second += 7) Pass(7);
        Assert.DoesNotContain(house, Layer.StaticActors);
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void A_bush_pours_its_dew_once_it_was_confirmed_and_all_of_it_when_it_goes()
    {
        var dry = Ground.GetTileData(new(6, 0))!;
        dry.HealAbsolute();
        var bush = Put(Flower_bushes_1, 2, 2);
        var data = (FlowerBushesItemData)bush.Data!;
        Game.Run(.1f);
        Tap(bush, 1);
        Assert.Equal(3, data.CurrentTickAmount);
        Assert.True(bush.OnTapActions[0].IsNeedToShowConfirmPopap());
        Tap(bush, 1);
        Assert.Equal(2, data.CurrentTickAmount);
        dry.EnergyLock = 60;
        Pass(240);
        Assert.Equal(3, data.CurrentTickAmount);
        Tap(bush, 1);
        Layer.DestroyActor(bush, 0);
        Game.WaitFor(dry.IsAlive, 8);
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void A_hill_spends_a_charge_for_a_cloud()
    {
        var hill = Put(Weather_hill, 2, 2);
        Game.Run(.1f);
        Tap(hill, 3);
        Assert.Equal(2, Layer.DynamicActors.Count);
        Pass(600);
        Tap(hill, 2);
        Assert.Equal(3, Layer.DynamicActors.Count);
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void A_full_bush_asks_however_it_is_pressed_and_shows_its_dew_again_after_a_no()
    {
        TimeController.IsGameplayPaused = false;
        Ground.GetTileData(new(6, 0))!.HealAbsolute();
        var bush = Put(Flower_bushes_1, 3, 3);
        Game.Run(2);
        Game.Tap(bush.Object.FindBelow<ItemReadyPopup>()!);
        AssertAsked();
        Press(At(bush.TilePosition) + new Vector2(0, 15));
        AssertAsked();

        void AssertAsked()
        {
            Game.Run(.5f);
            Assert.NotNull(Scene.First<HudConfirmPopup>());
            Press(At(new(0, 0)));
            Assert.Null(Scene.First<HudConfirmPopup>());
            Assert.Equal((true, 3), (bush.Object.FindBelow<ItemReadyPopup>()!.Object.IsAwake, ((FlowerBushesItemData)bush.Data!).CurrentTickAmount));
        }

        void Press(Vector2 place)
        {
            Game.Point(place, true);
            Game.Run(.05f);
            Game.Point(place, false);
            Game.Run(1);
        }

        static Vector2 At(Cell cell) => Camera.Main!.ToScreen(Ground.CellConverter.CellToWorld(cell));
    }

    [Fact]
    public void Gifts_of_a_fountain_that_find_no_room_come_in_one_bubble()
    {
        var fountain = Put(Fountain_unblocked, 3, 3);
        Crowd(0);
        Game.Run(4);
        Assert.Equal(3, Assert.Single(Bubbles).Actors.Count);
        Assert.True(fountain.IsAlive());
    }

    [Fact]
    public void Who_leaves_while_a_fountain_gives_finds_each_gift_once()
    {
        Put(Fountain_unblocked, 3, 3);
        var before = Layer.StaticActors.Count;
        Game.WaitFor(() => Layer.StaticActors.Count > before);
        Played.GoTo(GameLevelManager.CampLevelID);
        Game.Run(4);
        Assert.Equal(before + 3, Layer.StaticActors.Count);
    }

    [Fact]
    public void A_giant_clam_opens_into_a_pearl_string()
    {
        Put(ATL_herbal_stone_5, 3, 3);
        Pass(100000);
        Game.Run(1);
        Assert.Equal((0, 1), (Count(ATL_herbal_stone_5), Count(ATL_Coin_4)));
    }
}
