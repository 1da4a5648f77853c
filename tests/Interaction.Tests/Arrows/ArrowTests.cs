using static Qel.Vo.ActorStaticType;

namespace Interaction.Tests.Arrows;

/// <summary>Arrows over things of the camp, for a new player. One corner of the field is dry.</summary>
public sealed class ArrowTests() : TapTest(0, "......", "......", ".....o")
{
    static TutorialModel Lessons => PlayerProfile.Instance.TutorialModel;
    static List<int> Zones => PlayerProfile.Instance.CampModel.OpenedTileGroups;

    internal static string? Over(IHudTarget? target) =>
        Scene.All<HudArrow>().Find(arrow => arrow.Target == target && arrow.Object.IsAwake)?.Object.FindBelow<Text>()!.Content;

    [Theory]
    [InlineData(Coin_bronze, "Tap")]
    [InlineData(water_2, "Tap")]
    [InlineData(Plant_3, "Double-tap")]
    [InlineData(Plant_1, null)]
    public void Each_new_thing_is_pointed_at_once(ActorStaticType type, string? words)
    {
        var first = Put(type, 0, 0);
        Assert.Equal((words, null), (Over(first), Over(Put(type, 1, 0))));
        Layer.DestroyActor(first, 0);
        Restart();
        Assert.Null(Over(Put(type, 3, 0)));
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void Baskets_are_pointed_at_until_one_was_opened_also_in_bubbles()
    {
        var (first, second) = (Put(Nest_vault_1, 0, 0), Put(Nest_vault_1, 1, 0));
        var bubble = Layer.SpawnNewBubbleWithItem(default, Nest_vault_1);
        Assert.Equal(("Open", "Open", "Tap"), (Over(first), Over(second), Over(bubble)));
        Layer.DestroyActor(first, 0);
        Assert.Equal((null, "Open"), (Over(Put(Nest_vault_1, 2, 0)), Over(Put(Super_nest_vault_1, 3, 0))));
    }

    [Fact]
    public void Whoever_knows_the_camp_sees_no_arrows_for_beginners_even_later()
    {
        Zones.Add(6);
        Assert.Equal((null, null, "Tap"), (Over(Put(water_3, 0, 0)), Over(Put(Plant_4, 1, 0)), Over(Put(Star_1, 2, 0))));
        Assert.Contains(water_3, Lessons.FirstActorSpawnedTutor);
        Assert.Contains(Plant_4, Lessons.FirstActorSpawnedTutor);
    }

    [Fact]
    public void Arrows_go_when_they_have_nothing_more_to_say()
    {
        var (plant, water) = (Put(Plant_5, 0, 0), Put(water_4, 1, 0));
        new TutorialClickMaskShowEvent(true).Invoke();
        Game.Run();
        Assert.Equal(0, Scene.First<HudArrow>()!.CanvasGroup.Alpha);
        new TutorialClickMaskShowEvent(false).Invoke();
        new OnDragActor().SetValues(default, Layer.SpawnNewDynamicActor(ActorDynamicType.chicken1, new(0, 1, 0), false, true)!, true).Invoke();
        Game.Run();
        Assert.Equal(0, Scene.First<HudArrow>()!.CanvasGroup.Alpha);
        new OnEndDragActor(default, null).Invoke();
        Game.Run();
        Assert.Contains(Scene.All<HudArrow>(), arrow => arrow.CanvasGroup.Alpha == 1);
        // The plant loses its arrow, since there is no bird to send.
        Game.Run(2.1f);
        Assert.Equal((null, "Tap"), (Over(plant), Over(water)));
        new AllLandHealedEvent().Invoke();
        Assert.Null(Over(water));
    }

    [Fact]
    public void On_a_full_field_with_dry_land_the_strongest_water_is_pointed_at()
    {
        Lessons.FirstActorSpawnedTutor.AddRange([water_2, water_3]);
        var (weak, strong) = (Put(water_2, 0, 0), Put(water_3, 1, 0));
        Crowd(free: 0);
        Assert.Null(Over(strong));
        Clear();
        // The tracker has already been asked once, when there was nothing to do.
        Zones.Add(3);
        new ZoneOpenedEvent(3).Invoke();
        Crowd(free: 0);
        Assert.Equal((null, "Tap"), (Over(weak), Over(strong)));
        Layer.DestroyActor(weak, 0);
        Assert.Null(Over(strong));
        Zones.Add(5);
        new ZoneOpenedEvent(5).Invoke();
        Put(Stone_2, 0, 0);
        Assert.Null(Over(strong));
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void After_the_shop_an_arrow_shows_where_the_missing_money_lies()
    {
        Lessons.FirstActorSpawnedTutor.Add(Coin_bronze);
        var (first, second) = (Put(Coin_bronze, 0, 0), Put(Coin_bronze, 1, 0));
        Ask();
        new WindowHideEvent(new LevelUpScreen(), true).Invoke();
        Assert.Null(Over(first));
        new WindowHideEvent(new ShopWindow(), true).Invoke();
        Assert.Equal(("Tap", null), (Over(first), Over(second)));
        Game.Run(5.1f);
        Assert.Null(Over(first));

        Ask();
        new WindowHideEvent(new ShopWindow(), false).Invoke();
        Assert.Equal("Tap", Over(first));
        Purse.AddResource(new(ResourceType.Coin, 1));
        Assert.Null(Over(first));
        Assert.Empty(Game.Errors);

        static void Ask()
        {
            for (var i = 0; i < 2; i++) new NeedMoreCurrencyEvent(ResourceType.Coin).Invoke();
        }
    }

    [Fact]
    public void A_won_level_takes_up_what_the_purse_can_hold()
    {
        Purse[ResourceType.Coin] = Purse.GetResourceMaxValue(ResourceType.Coin);
        Put(Coin_bronze, 0, 0);
        var stones = Purse[ResourceType.Stone];
        Put(Bricks_2, 1, 0);
        Put(Plant_1, 2, 0);
        var crystals = Purse[ResourceType.Crystal];
        Layer.SpawnNewBubbleWithItem(default, Crystals_2);
        LevelAutoCollector.Collect(FieldHost.Field);
        Assert.True(Purse[ResourceType.Crystal] > crystals);
        Assert.Equal((1, 0, 1), (Count(Coin_bronze), Count(Bricks_2), Count(Plant_1)));
        Assert.True(Purse[ResourceType.Stone] > stones);
    }

    [Fact]
    public void A_won_level_empties_all_bubbles_even_when_the_change_finds_no_room()
    {
        foreach (var tile in Ground.GetNearestFreeAliveTiles(default).ToList()) Layer.SpawnNewStaticActor(Plant_1, tile.position, SpawnCause.Undefined);
        Purse[ResourceType.Coin] = Purse.GetResourceMaxValue(ResourceType.Coin) - 1;
        var stones = Purse[ResourceType.Stone];
        Layer.SpawnNewBubbleWithItem(default, Coin_silver);
        Layer.SpawnNewBubbleWithItem(default, Bricks_2);
        LevelAutoCollector.Collect(FieldHost.Field);
        Assert.Equal(Purse.GetResourceMaxValue(ResourceType.Coin), Purse[ResourceType.Coin]);
        Assert.True(Purse[ResourceType.Stone] > stones);
    }

    [Fact]
    public void That_all_birds_sleep_is_said_once_a_minute_at_most()
    {
        var panel = new BirdsSleepPanelController();
        Assert.Equal((true, false), (panel.TryShow(), panel.TryShow()));
        Game.Now += TimeSpan.FromSeconds(61);
        Assert.True(panel.TryShow());
    }
}
