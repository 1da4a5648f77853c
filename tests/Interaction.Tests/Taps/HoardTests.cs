using static Qel.Vo.ActorStaticType;

namespace Interaction.Tests.Taps;

/// <summary>The content of chests, nests, stars and hatcheries comes out completely, whatever happens meanwhile.</summary>
public sealed class HoardTests() : TapTest(0, "......", "......", "......", "......")
{
    static ActorStatic The(ActorStaticType type) => Layer.StaticActors.Single(actor => actor.StaticData!.ObjectType == type);

    static void Open(ActorStatic chest) => chest.Object.Find<OnTapChest>()!.OpenChest();

    static List<ActorStaticType> Inside(ActorStatic thing) => ((StaticSpawnerItemData)thing.Data!).SpawnList;

    [Fact]
    public void A_chest_that_is_opened_on_a_full_field_gives_all_even_when_the_game_ends_meanwhile()
    {
        ActorStaticType[] all = [Plant_1, Plant_1, Coin_silver, Coin_silver, Crystals_2];
        var chest = Put(Chest_wooden_1, 2, 2);
        Crowd(0);
        Open(chest);
        Open(chest);
        Game.Run(.1f);
        Assert.False(Ground.IsAvailableToAction(new Cell(2, 2)));
        Assert.Equal(all, Inside(chest).Order());
        Restart();
        Assert.True(Ground.IsAvailableToAction(new Cell(2, 2)));
        Game.Run(2);
        Assert.Equal(all, Bubbles.Single().Actors.Select(item => item.CurType).Cast<ActorStaticType>().Order());

        // The opened chest has left one tile free.
        Layer.DynamicActors.Single().OnTapAction();
        Assert.Equal((4, 1), (Bubbles.Single().Actors.Count, Count(Plant_1)));
        Clear();
        Layer.DynamicActors.Single().OnTapAction();
        Assert.Equal(all, Layer.StaticActors.Select(thing => thing.StaticData!.ObjectType).Order());
        Assert.Empty(Game.Errors);
    }

    // A quest saves at once when the egg is its goal.
    [Fact]
    public void A_save_during_a_tap_holds_each_egg_once()
    {
        var (nest, saves, eggs) = (Put(Goose_nest, 2, 2), Scene.First<SaveListenerBase>()!, new List<int>());
        var inside = ((SingleItemStaticSpawnerData)nest.Data!).SpawnList;
        var all = inside.Count;
        Game.WaitFor(() => saves.IsReadyToSave, 60);
        this.On<ActorSpawnEvent>(_ => saves.StartSaveProcess(true).Forget());
        this.On<SavePrepareEvent>(_ => eggs.Add(inside.Count + Count(goose_egg1)));
        nest.OnTapAction();
        Game.WaitFor(() => eggs.Count > 0, 5);
        EventObserversDisposer.ClearEventObservers(this);
        Assert.Equal([all], eggs);
    }

    [Fact]
    public void An_empty_chest_stays_usable()
    {
        var empty = Put(level_reward_chest_gold_1, 3, 3);
        Open(empty);
        Assert.False(empty.IsInteractionLocked);
        Assert.Contains(Game.Errors, error => error.Contains("for level_reward_chest_gold_1 not found"));
        Inside(empty).Add(Coin_gold);
        Open(empty);
        Game.Run(2);
        Assert.Single(Bubbles);
    }

    [Fact]
    public void Todays_chest_gives_a_bubble_for_each_line()
    {
        var chest = (ActorStatic)Layer.AddItemToGame(new DailyChestItemData(new(2, 2), Daily_chest) { DropId = 70 }, SpawnCause.Undefined)!;
        chest.OnTapAction();
        chest.OnTapAction();
        Game.Run(2);
        Assert.Equal([Plant_1, Coin_silver, Crystals_1], Bubbles.Select(bubble => bubble.Actors[0].CurType).Cast<ActorStaticType>().Order());
        Assert.False(chest.IsAlive());
    }

    [Fact]
    public void Nests_give_each_egg_once()
    {
        var surprise = Put(Random_nest, 1, 1);
        var eggs = Inside(surprise).ToList();
        Assert.InRange(eggs.Count, 2, 3);
        Game.Run(.2f);
        Restart();
        Assert.Equal(eggs, Inside(surprise = The(Random_nest)));
        Crowd(1);
        surprise.OnTapAction();
        surprise.OnTapAction();
        Assert.Equal((eggs.Count - 1, 1), (Inside(surprise).Count, Count(eggs[0])));
        Clear();
        while (surprise.IsAlive() && Layer.StaticActors.Contains(surprise)) surprise.OnTapAction();
        Assert.Equal(eggs.Order(), Layer.StaticActors.Select(egg => egg.StaticData!.ObjectType).Order());

        var hens = Put(Chicken_nest, 4, 2);
        Crowd(1);
        for (var i = 0; i < 3; i++) hens.OnTapAction();
        Assert.Equal(2, Bubbles.Count);
        Assert.Equal(0, Count(Chicken_nest));
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void A_purple_star_keeps_its_crystals_without_room_and_then_its_reward()
    {
        var data = new PurpleStarItemData(new(2, 2), purple_star_1) { RespawnActorStatic = Star_3, RespawnItemDrop = [Coin_4, Plant_3] };
        var star = (ActorStatic)Layer.AddItemToGame(data, SpawnCause.Undefined)!;
        Game.Run();
        var crystals = data.CrystalCount;
        Assert.InRange(crystals, 2, 3);
        Crowd(0);
        star.OnTapAction();
        Assert.Equal(crystals, data.CrystalCount);
        Clear();
        for (var i = 0; i < crystals; i++) star.OnTapAction();
        Assert.Equal(crystals, Count(Crystals_1) + Count(Crystals_2));
        var reward = The(Star_3);
        Assert.Equal(new(2, 2), reward.TilePosition);
        reward.OnTapAction();
        reward.OnTapAction();
        Assert.Equal((1, 1, 0), (Count(Coin_4), Count(Plant_3), Count(Star_3)));
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void An_egg_hatches_in_its_hour_and_with_its_hatchery()
    {
        var basket = (IncubatorActor)Put(ActorStaticType.Incubator, 2, 2);
        basket.SetEgg(Put(chicken_egg1, 0, 0));
        Assert.Equal((0, chicken_egg1), (Count(chicken_egg1), basket.IncubatorData.EggType));
        var due = DateTimeOffset.FromUnixTimeSeconds(basket.IncubatorData.ReleaseBirdTimestamp);
        Assert.Equal(3600, (due - Game.Now).TotalSeconds, 1f);
        Restart();
        // A clock that is set back a little must not make an egg take longer.
        Pass(1);
        due = DateTimeOffset.FromUnixTimeSeconds(((IncubatorActor)The(ActorStaticType.Incubator)).IncubatorData.ReleaseBirdTimestamp);
        Game.Now = due.AddSeconds(-1);
        Pass(1);
        Assert.Empty(Layer.DynamicActors);
        Game.Now = due;
        Pass(1);
        Assert.IsType<ActorAnimal>(Assert.Single(Layer.DynamicActors));

        basket = (IncubatorActor)The(ActorStaticType.Incubator);
        basket.SetEgg(Put(chicken_egg1, 0, 0));
        basket.OnUsedInMerge();
        Assert.Equal(2, Layer.DynamicActors.Count);
        Assert.True(basket.IsEmpty);
        Assert.Empty(Game.Errors);
    }
}
