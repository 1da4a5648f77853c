namespace Game.Tests.Data;

public sealed class CampModelTests : PlayerTests
{
    static CampModel Camp => Player.CampModel;

    [Fact]
    public void Rewards_wait_in_the_trailer_over_restarts_and_are_told_once()
    {
        Hear<CampModelEvent>(e => e.EventType);
        foreach (var type in new Enum[] { ActorStaticType.Plant_1, ActorDynamicType.goose1, ActorStaticType.Plant_1, ActorStaticType.Chest_wooden_1 })
            Camp.UnclaimedTrailerRewards.AddUnclaimed(type);
        Assert.Equal(4, Heard.Count);
        Restart();
        Restart();
        Player.ConfigurateInstance();       // as after a repair of older progress
        var rewards = Camp.UnclaimedTrailerRewards;
        rewards.AddUnclaimed(ActorStaticType.Plant_2);
        Assert.Equal(5, Heard.Count);

        Assert.Equal(ActorStaticType.Plant_2, rewards.GetNextReward()!.CurType);
        rewards.CancelUnclaimed(ActorStaticType.Plant_1);
        rewards.CancelUnclaimed(ActorStaticType.Plant_2);
        Assert.Equal([ActorStaticType.Plant_1, ActorDynamicType.goose1, ActorStaticType.Chest_wooden_1], rewards.GetUncollectedWithClaim().Select(item => item.CurType));
        Assert.Null(rewards.GetNextReward());
    }

    [Fact]
    public void What_older_saves_hold_in_the_camp_itself_moves_once()
    {
        Set(Camp, "_birdPoints", 12);
        Set(Camp, "_maxBirdPower", 15);
        foreach (var missing in new[] { "_birdPointModel", "_unclaimedBubbleRewards", "_unclaimedTrailerRewards", "_actorDiscoveringModel" }) Set(Camp, missing, null);
        Camp.OpenedChainsIDs = [11];
        Camp.UncollectedStoreObjects = [ActorDataCreator.GenerateItemData(ActorStaticType.Plant_1)];
        Camp.UncollectedRewardObjects = null!;
        var left = Player.StatisticsModel.ExitFromCampTime = 1_700_000_000;
        Restart();
        Camp.BirdPointModel.BirdPoints = 3;
        Camp.UnclaimedBubbleRewards.GetUncollectedWithClaim().ForEach(item => Assert.Equal(ActorStaticType.Plant_1, item.CurType));
        Restart();

        Assert.Equal((3, 15, left, 0), (Camp.BirdPointModel.BirdPoints, Camp.BirdPointModel.MaxBirdPower, Camp.ExitTime, Player.StatisticsModel.ExitFromCampTime));
        Assert.True(Camp.ActorDiscoveringModel.IsChainDiscovered(11));
        Assert.Equal((0, 0), (Camp.UnclaimedBubbleRewards.Count, Camp.UncollectedStoreObjects.Count));
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void The_camp_remembers_when_it_was_left()
    {
        GoTo(GameLevelManager.CampLevelID);
        Camp.BirdSleepEndTime = 500;
        Restart();
        var left = TimeController.Timestamp - 60;
        Assert.Equal((left, 0), (Camp.ExitTime, Camp.BirdSleepEndTime));
        GoTo(4);
        Camp.BirdSleepEndTime = 500;
        Restart();
        Assert.Equal((left, 500), (Camp.ExitTime, Camp.BirdSleepEndTime));
    }

    [Fact]
    public void Zones_and_areas()
    {
        Hear<AnalyticCampAreaEvent>(e => $"{e.EventName} {e.AreaID}");
        foreach (var zone in new[] { 3, Prime, 8, 3 }) Camp.UnlockZone(zone);
        Camp.AddActorToArea(5);
        Camp.AddActorToArea(5);
        Restart();

        Assert.Equal(["camp_zone_activated 3", $"camp_zone_activated {Prime}", "camp_zone_activated 8"], Heard);
        Assert.Equal([Prime], Camp.GetPremiumTileGroup());
        Assert.Equal([3, 8], Camp.GetCommonTileGroup());
        Assert.Equal((2, 0), (Camp.GetAreaGivenActorsCount(5), Camp.GetAreaGivenActorsCount(6)));
    }

    [Fact]
    public void A_second_bonus_of_a_type_prolongs_the_first()
    {
        Hear<BonusAddedEvent>(e => e.BonusType);
        var start = TimeController.Timestamp;
        Player.BonusModel.AddBonus(FreeEnergy);
        Pass(100);
        Player.BonusModel.AddBonus(FreeEnergy);
        Restart(619);
        Assert.Equal((start, start + 720), Player.BonusModel.GetBonusItem(BonusType.infinite_energy) is { } held ? (held.StartTimestamp, held.EndTimestamp) : default);
        Pass(0);
        Assert.True(Player.BonusModel.HaveActiveBonus(BonusType.infinite_energy));
        Pass(1);
        Assert.False(Player.BonusModel.HaveActiveBonus(BonusType.infinite_energy));
        Assert.Equal(["infinite_energy"], Heard);
    }

    [Fact]
    public void An_endless_bonus_stays_endless_and_an_ended_one_swallows_nothing()
    {
        Hear<BonusAddedEvent>(e => e.BonusType);
        Player.BonusModel.AddBonus(WarmBasket);
        Player.BonusModel.AddBonus(WarmBasket);
        Player.BonusModel.AddBonus(new() { ID = WarmBasket.ID, BonusType = WarmBasket.BonusType, Lifetime = 3600 });
        Player.BonusModel.AddBonus(FreeEnergy);
        Restart(3 * 86400);
        Player.BonusModel.AddBonus(FreeEnergy);
        Pass(359);

        Assert.True(Player.BonusModel.HaveActiveBonus(BonusType.infinite_energy));
        Assert.Equal(int.MaxValue - 1, Player.BonusModel.GetBonusItem(BonusType.bird_fast_refill)!.EndTimestamp);
        Assert.Equal(["bird_fast_refill", "infinite_energy", "infinite_energy"], Heard);
    }
}
