using static Qel.Vo.GlobalEnums.Conditions;

namespace Config.Tests;

public sealed class QuestTableTests
{
    static readonly QuestConfigsStorage _quests = QuestConfigsStorage.Instance;

    static QuestConfig Quest(int id, int level, int thread, GlobalEnums.Conditions condition = merge, bool wins = false, int count = 1, string target = "") =>
        new() { ID = id, lvl_id = level, thread = thread, cond = condition, is_win_condition = wins, condition_count = count, condition_param = target };

    [Fact]
    public void A_level_lists_one_thread_after_the_other()
    {
        Tables.Fill(_quests, Quest(1, 5, 2), Quest(2, 5, 0), Quest(3, 6, 1), Quest(4, 5, 1), Quest(5, 5, 2));
        Assert.Equal([(1, 1), (5, 2), (2, 1), (4, 1)], _quests.GetAllLevelQuests(5).Select(quest => (quest.ID, quest.ThreadPosition)));
        Assert.Equal([2, 1], _quests.GetLevelThreads(5));
        Assert.Equal(1, _quests.GetFirstQuestInThread(5, 2).ID);
        Assert.Equal([1, 5], _quests.GetLevelThreadQuests(5, 2).Select(quest => quest.ID));
    }

    [Fact]
    public void A_level_with_a_time_quest_is_a_challenge()
    {
        Tables.Fill(_quests, Quest(1, 5, 0, time, wins: true, count: 90), Quest(2, 5, 0, heal), Quest(3, 5, 0, get_object, wins: true), Quest(4, 6, 0, time, wins: true), Quest(5, 7, 0));
        Assert.Equal([true, true, false], new[] { 5, 6, 7 }.Select(_quests.IsChallenge));
        Assert.Equal(3, _quests.GetLevelMainQuest(5)!.ID);
        Assert.Null(_quests.GetLevelMainQuest(6));
        Assert.Equal(["01:30", "error"], [_quests.GetChallengeLimitTime(5, 0), _quests.GetChallengeLimitTime(7, 0)]);
        Assert.Throws<ArgumentOutOfRangeException>(() => _quests.GetChallengeLimitTime(5, 1));
    }

    [Fact]
    public void A_level_without_quests_is_named()
    {
        Tables.Fill(_quests, Quest(1, 5, 0));
        Assert.Equal("Level 8 has no quests", Assert.Throws<KeyNotFoundException>(() => _quests.GetLevelMainQuest(8)).Message);
        Assert.Contains("thread 3", Assert.Throws<KeyNotFoundException>(() => _quests.GetFirstQuestInThread(5, 3)).Message);
        Assert.Empty(_quests.GetLevelThreads(8));
        Assert.Null(_quests.GetQuestById(8));
    }

    [Theory]
    [InlineData("water_1", ActorStaticType.water_1)]
    [InlineData("chicken1", ActorDynamicType.chicken1)]
    [InlineData("Coin", ResourceType.Coin)]
    [InlineData("12", (ActorStaticType)12)]
    public void A_target_is_named_by_its_type(string text, object target) => Assert.Equal(target, Quest(1, 1, 0, target: text).QuestItem);

    [Fact]
    public void A_target_that_is_nothing_is_named() =>
        Assert.Equal("Quest reward not found for quest id 4", Assert.Throws<InvalidOperationException>(() => Quest(4, 1, 0, target: "coin").QuestItem).Message);
}
