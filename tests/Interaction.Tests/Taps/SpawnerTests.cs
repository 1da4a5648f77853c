using static Qel.Vo.ActorStaticType;

namespace Interaction.Tests.Taps;

public sealed class SpawnerTests() : TapTest(1, "....", "....")
{
    [Fact]
    public void A_bag_gives_one_thing_a_tap_and_goes_with_the_last()
    {
        var bag = Put(Trade_quest_bag, 0, 0);
        ((OnTapSpawn)bag.OnTapActions[0]).SetItemList([Coin_gold, Plant_1]);
        bag.OnTapAction();
        Assert.Equal((1, 0), (Count(Coin_gold), Count(Plant_1)));
        Crowd(free: 0);
        bag.OnTapAction();
        Assert.Equal(Plant_1, Assert.Single(((StaticSpawnerItemData)bag.Data!).SpawnList));
        Clear();
        bag.OnTapAction();
        Assert.Equal((1, 1), (Count(Coin_gold), Count(Plant_1)));
        Assert.Null(Layer.GetStaticActorAt(new Cell(0, 0)));
    }

    [Theory]
    [InlineData(5, 2)]
    [InlineData(1, 1)]
    public void A_second_thing_is_a_gift_where_there_is_room(int free, int given)
    {
        var bag = Put(Trade_quest_bag, 0, 0);
        var tap = (OnTapSpawn)bag.OnTapActions[0];
        tap._doubleSpawnProbablity = 1;
        tap.SetItemList([Coin_gold, Plant_1]);
        Crowd(free);
        bag.OnTapAction();
        Assert.Equal((given, 1), (Count(Coin_gold), tap.Ammo()));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 2)]
    public void What_drifts_by_keeps_its_thing_until_there_is_room(float luck, int given)
    {
        var fluff = Layer.SpawnNewDynamicActor(ActorDynamicType.fly_fluff, new(0, 2, 0), false, false)!;
        ((OnTapSpawnFromDynamic)fluff.OnTapActions[0])._doubleSpawnProbablity = luck;
        Crowd(free: 0);
        fluff.OnTapAction();
        Assert.Equal(0, Count(Fluff_1));
        Clear();
        fluff.OnTapAction();
        fluff.OnTapAction();
        Assert.Equal(given, Count(Fluff_1));
        Assert.Empty(Layer.DynamicActors);
    }
}
