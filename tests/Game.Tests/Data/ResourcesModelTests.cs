using static Qel.Vo.ResourceType;

namespace Game.Tests.Data;

public sealed class ResourcesModelTests : PlayerTests
{
    static ResourcesModel Purse => Player.ResourcesModel;

    public ResourcesModelTests()
    {
        Hear<OnExtraResourceGained>(e => $"{e.Amount} {e.Type} left at {e.Position}");
        Hear<ResourceUpdateEvent>(e => e.SpendAmount > 0 ? $"{e.Type} -{e.SpendAmount}" : $"{e.Type} {e.NewValue}");
    }

    [Theory]
    [InlineData(Coin, 60, 40, 100, 0)]
    [InlineData(Coin, 90, 30, 100, 20)]
    [InlineData(Coin, 100, 5, 100, 5)]
    [InlineData(Coin, 150, 5, 100, 55)]
    [InlineData(Coin, 30, -50, 0, 0)]
    [InlineData(Crystal, int.MaxValue - 5, 10, int.MaxValue, 5)]
    [InlineData(Crystal, int.MaxValue, int.MaxValue, int.MaxValue, int.MaxValue)]
    [InlineData(AtlantisStone, 11, 100, 91, 20)]
    public void What_does_not_fit_is_told_before_the_new_amount(ResourceType type, int amount, int gain, int then, int left)
    {
        Purse[type] = amount;
        Purse.AddResource(new ResourceChangingParams(type, gain).SetPosition(new(3, -2)));

        Assert.Equal(then, Purse[type]);
        Assert.Equal(left == 0 ? [$"{type} {then}"] : [$"{left} {type} left at {new Cell(3, -2)}", $"{type} {then}"], Heard);
    }

    [Theory]
    [InlineData(Stone, 80, 50, 20)]
    [InlineData(Stone, 100, 5, 0)]
    [InlineData(Stone, 130, 5, 0)]
    [InlineData(Stone, 10, 5, 5)]
    [InlineData(Crystal, int.MaxValue, 5, 5)]
    public void Only_what_fits_is_collected(ResourceType type, int amount, int gain, int fits)
    {
        Purse[type] = amount;
        Assert.Equal(fits, Purse.ResourcesCanBeCollectedCount(type, gain));
        Assert.Equal(amount == Purse.GetResourceMaxValue(type), Purse.IsStorageFull(type));
    }

    [Fact]
    public void Spending_is_all_or_nothing()
    {
        Assert.True(Purse.SubtractResource(Coin, 20));
        Assert.False(Purse.SubtractResource(Coin, 1));
        Assert.True(Purse.SubtractResource(Coin, 0));
        Assert.False(Purse.TryToBuy(Crystal, 31, Stone, 5));
        Assert.True(Purse.TryToBuy(Crystal, 10, Stone, 5));
        Assert.True(Purse.TryToBuy(Crystal, 10, Time, 30));

        Assert.Equal((0, 10, 5, 0), (Purse[Coin], Purse[Crystal], Purse[Stone], Purse[Time]));
        Assert.Equal(["Coin -20", "Coin 0", "Crystal -10", "Stone 5", "Crystal -10", "Time 30"], Heard);
    }

    [Fact]
    public void Storages_on_the_field_raise_caps_and_never_take_away()
    {
        Purse.UpdateBonusCounts(new Dictionary<ResourceType, int> { [Coin] = 800, [Crystal] = 0 });
        Purse.AddResource(new(Coin, 500));
        Purse.UpdateBonusCounts(new Dictionary<ResourceType, int> { [Coin] = 0 });
        Restart();

        Assert.Equal((520, 100), (Purse[Coin], Purse.GetResourceMaxValue(Coin)));
    }

    [Fact]
    public void Each_trip_begins_with_its_own_purse()
    {
        Purse[MadagascarCoin] = 150;
        Purse[AtlantisCoin] = 150;
        Purse.SetNewResourceMaxValue(MadagascarCoin, 500);
        new IngameActivityUpdateEvent(IngameActivityType.Madagascar, IngameActivityUpdateEvent.ActivityUpdateType.TrophyUpdate).Invoke();
        Assert.Equal(150, Purse[MadagascarCoin]);
        new IngameActivityUpdateEvent(IngameActivityType.Madagascar, IngameActivityUpdateEvent.ActivityUpdateType.Incomplete).Invoke();
        Assert.Equal((30, 500, 150), (Purse[MadagascarCoin], Purse.GetResourceMaxValue(MadagascarCoin), Purse[AtlantisCoin]));

        // A save from before there was a second trip.
        Purse[Coin] = 77;
        Set(Purse, "_isAtlantisInitialized", false);
        Restart();
        Assert.Equal((77, 30, 31, 201), (Purse[Coin], Purse[MadagascarCoin], Purse[AtlantisCoin], Purse.GetResourceMaxValue(AtlantisCoin)));
    }

    [Fact]
    public void What_is_no_money_has_no_amount()
    {
        Assert.Equal("Resource Birdpoints does not exist", Assert.Throws<ArgumentException>(() => Purse[Birdpoints]).Message);
        Assert.Throws<ArgumentException>(() => Purse[CampExp] = 5);
        Assert.Throws<ArgumentException>(() => Purse.AddResource(new(None, 5)));
        Assert.Equal(-1, Purse.GetResourceMaxValue(Birdpoints));
        Assert.Equal(["Getting resource Birdpoints max value not implemented"], Game.Errors);
        Assert.Empty(Heard);
    }

    [Theory]
    [InlineData(ActorStaticType.Coin_10, Coin, Coin)]
    [InlineData(ActorStaticType.Coin_storage_1, None, None)]
    [InlineData(ActorStaticType.MAD_Coin_9, MadagascarCoin, Coin)]
    [InlineData(ActorStaticType.ATL_Bricks_1, AtlantisStone, Stone)]
    [InlineData(ActorStaticType.Crystals_2, Crystal, Crystal)]
    [InlineData(ActorStaticType.Energy, Energy, Energy)]
    [InlineData(ActorDynamicType.woodpecker1, Birdpoints, Birdpoints)]
    [InlineData(ActorDynamicType.bubble, None, None)]
    [InlineData(null, None, None)]
    public void Objects_give_their_money(Enum? type, ResourceType there, ResourceType atHome) =>
        Assert.Equal((there, atHome), (ResourceTools.ConvertObjectTypeToResourceType(type), ResourcesModel.ConvertObjectTypeToResourceType(type)));
}
