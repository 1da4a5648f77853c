using Config.Tests;

namespace Game.Tests.Data;

public sealed class TradeQuestTests : PlayerTests
{
    static TradeQuest Trade => Player.QuestModel.TradeQuest;

    public TradeQuestTests()
    {
        Tables.Fill(DailyTradeTaskPoolConfigStorage.Instance, [.. Enumerable.Range(1, 3).Select(id => new DailyTradeTaskPoolConfig { task_id = id, ap_max = 99, weight = 20, task_target = ActorStaticType.Plant_2, count_min = 2, count_max = 2, exp = 10 })]);
        Tables.Fill(DropAPStorage.Instance, new DropApConfig { drop_id = TradeQuest.OnboardingRewardID, source_type = DropApConfig.SourceType.DailyTrade });
        Tables.Fill(DropConfigStorage.Instance, new DropConfig { Drop_ID = TradeQuest.OnboardingRewardID, StaticDrop = ActorStaticType.Duck_nest, Value = 1 });
    }

    [Fact]
    public void Each_day_brings_another_order_but_a_filled_one_waits_for_its_reward()
    {
        Trade.TryUpdateDay();
        Assert.Equal((TradeQuest.OnboardingTaskID, 2, ActorStaticType.Duck_nest, Player.StatisticsModel.PlayDay), (Trade.CurrentTask!.TaskId, Trade.NeedCountAll, Trade.CurrentReward!.ItemType, Trade.CurrentCampDay));

        Trade.GotCount = 2;
        Pass(TimeController.Day);
        Assert.Equal((TradeQuest.OnboardingTaskID, 2), (Trade.CurrentTask.TaskId, Trade.GotCount));

        (Trade.HelpedCount, var before) = (1, Trade.CurrentTask.TaskId);
        Trade.SetRewardTaken();
        for (var day = 0; day < 12; day++)
        {
            Pass(TimeController.Day);
            Assert.NotEqual(before, Trade.CurrentTask.TaskId);
            Assert.Equal((0, false, Player.StatisticsModel.PlayDay), (Trade.GotCount, Trade.IsRewardTaken, Trade.CurrentCampDay));
            before = Trade.CurrentTask.TaskId;
        }
    }

    [Fact]
    public void Without_a_reward_in_the_tables_the_order_stays_as_it_is()
    {
        Trade.TryUpdateDay();
        (Trade.GotCount, Trade.HelpedCount) = (1, 1);
        var (task, day) = (Trade.CurrentTask, Trade.CurrentCampDay);
        Tables.Fill(DropConfigStorage.Instance, new DropConfig { Drop_ID = TradeQuest.OnboardingRewardID, DynamicDrop = ActorDynamicType.chicken1 });
        Game.Now += TimeSpan.FromDays(1);
        Player.StatisticsModel.TryUpdateDay();
        Assert.Throws<InvalidOperationException>(Trade.TryUpdateDay);
        Assert.Equal((task, 1, day), (Trade.CurrentTask, Trade.GotCount, Trade.CurrentCampDay));
    }
}
