namespace Config.Tests;

public sealed class TradeTableTests
{
    static readonly DailyTradeTaskPoolConfigStorage _trade = DailyTradeTaskPoolConfigStorage.Instance;

    static DailyTradeTaskPoolConfig Task(int id, int weight = 2, int from = 0, int to = 99, int group = 0) =>
        new() { task_id = id, weight = weight, ap_min = from, ap_max = to, user_group = group };

    public TradeTableTests() => PlayerProfile.Initialize(null);

    // Rolls go from 1 to the sum of the weights less one, so the first task has one chance less than its weight.
    [Theory]
    [InlineData(new[] { 1, 3 }, new[] { 0, 3 })]
    [InlineData(new[] { 2, 2, 2 }, new[] { 1, 2, 2 })]
    [InlineData(new[] { 1 }, new[] { 1 })]
    public void Wishes_are_drawn_by_weight(int[] weights, int[] shares)
    {
        Tables.Fill(_trade, [.. weights.Select((weight, i) => Task(i, weight))]);
        Chance.Seed(3);
        var drawn = new int[weights.Length];
        for (var i = 0; i < 1000 * shares.Sum(); i++) drawn[_trade.GetTask().TaskId]++;
        for (var i = 0; i < shares.Length; i++) Assert.InRange(drawn[i], 900 * shares[i], 1100 * shares[i]);
    }

    [Fact]
    public void A_wish_fits_the_bird_points_and_never_comes_twice_in_a_row()
    {
        Tables.Fill(_trade, Task(1, from: 0, to: 0), Task(2), Task(3, from: 1), Task(4, group: 1));
        Assert.Equal([1, 2], _trade.GetTasksConfigs().Select(task => task.TaskId));
        PlayerProfile.Instance.QuestModel.TradeQuest.PrevTask = new() { TaskId = 2 };
        Assert.Equal([1], _trade.GetTasksConfigs().Select(task => task.TaskId));
        PlayerProfile.Instance.CampModel.BirdPointModel.BirdPoints = 100;
        Assert.EndsWith("no configs task that meet the conditions", Assert.Throws<InvalidOperationException>(_trade.GetTask).Message);
        Assert.Equal(4, _trade.GetTaskById(4).TaskId);
        Assert.EndsWith("no task by id: 9", Assert.Throws<InvalidOperationException>(() => _trade.GetTaskById(9)).Message);
    }

    [Fact]
    public void Gifts_come_from_the_lists_of_their_source()
    {
        Tables.Fill(DropAPStorage.Instance, new DropApConfig { drop_id = 30, ap_min = 900, source_type = DropApConfig.SourceType.DailyTrade }, new DropApConfig { drop_id = 31 });
        Tables.Fill(DropConfigStorage.Instance, new DropConfig { Drop_ID = 30, StaticDrop = ActorStaticType.Duck_nest }, new DropConfig { Drop_ID = 31 });

        Assert.Equal(30, _trade.GetReward(DropApConfig.SourceType.DailyTrade).Drop_ID);
        Assert.Equal(30, _trade.GetRewardById(30, DropApConfig.SourceType.DailyTrade).Drop_ID);
        Assert.EndsWith("no reward by id: 31", Assert.Throws<InvalidOperationException>(() => _trade.GetRewardById(31, DropApConfig.SourceType.DailyTrade)).Message);
        Assert.EndsWith("no configs reward that meet the conditions", Assert.Throws<InvalidOperationException>(() => _trade.GetReward(DropApConfig.SourceType.DailyTradeBonus)).Message);
    }
}
