using static Qel.Vo.ActorStaticType;

namespace Interaction.Tests.Taps;

public sealed class SpawnerTests() : TapTest(1, "....", "....")
{
    [Fact]
    public void ABagGivesOneThingATapAndGoesWithTheLast()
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
    public void ASecondThingIsAGiftWhereThereIsRoom(int free, int given)
    {
        var bag = Put(Trade_quest_bag, 0, 0);
        var tap = (OnTapSpawn)bag.OnTapActions[0];
        tap._doubleSpawnProbablity = 1;
        tap.SetItemList([Coin_gold, Plant_1]);
        Crowd(free);
        bag.OnTapAction();
        Assert.Equal((given, 1), (Count(Coin_gold), tap.Ammo()));
    }

    [Fact]
    public void WhatDriftsByKeepsItsThingUntilThereIsRoom()
    {
        var fluff = Layer.SpawnNewDynamicActor(ActorDynamicType.fly_fluff, new(0, 2, 0), false, false)!;
        Crowd(free: 0);
        fluff.OnTapAction();
        Assert.Equal(0, Count(Fluff_1));
        Clear();
        fluff.OnTapAction();
        fluff.OnTapAction();
        Assert.Equal(1, Count(Fluff_1));
        Assert.Empty(Layer.DynamicActors);
    }
}
