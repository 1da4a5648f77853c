using static Qel.Vo.GlobalEnums.Conditions;

namespace Interaction.Tests.Quests;

/// <summary>Threads of quests, in which one goal follows another, in the camp and on trips.</summary>
public sealed class ThreadTests : TapTest
{
    static readonly QuestConfigsStorage _table = QuestConfigsStorage.Instance;
    readonly QuestConfig[] _before;

    public ThreadTests() : base(0, "......", "......")
    {
        _before = _table.Data;
        Config.Tests.Tables.Fill(_table, Row(1, -1), Row(2, -1), Row(11, 1), Row(12, 1), Row(21, 2, unique: 0), Row(22, 2, unique: 0), Row(31, 3, unique: 0));
    }

    static Engine.Container Container => Scene.AllOpen[0].Container;
    static CampModel Camp => PlayerProfile.Instance.CampModel;

    public override void Dispose()
    {
        base.Dispose();
        Config.Tests.Tables.Fill(_table, _before);
    }

    static QuestConfig Row(int id, int thread, int unique = 1) => new() { ID = id, thread = thread, unique = unique, cond = merge_any, condition_param = "Plant_1", condition_count = 1 };

    static string Live(QuestModuleBase module) => string.Join(" ", module.AllMissions.Select(quest => quest.ID).Order());

    static void Claim(QuestModuleBase module, int thread)
    {
        if (module.AllMissions.Find(quest => quest.QuestConfig.thread == thread) is { } quest) module.ReplaceMission(quest);
    }

    [Theory]
    [InlineData(1, "11 12 - -")]
    [InlineData(2, "21 22 21 22")]
    [InlineData(3, "31 31 31 31")]
    public void A_thread_ends_or_begins_again(int thread, string expected)
    {
        using var module = Container.New<QuestModuleWithSilent>(new List<int>());
        module.GenerateNewQuests();
        var seen = new List<string>();
        for (var i = 0; i < 4; i++)
        {
            seen.Add(module.AllMissions.Find(quest => quest.QuestConfig.thread == thread)?.ID.ToString(CultureInfo.InvariantCulture) ?? "-");
            Claim(module, thread);
        }
        Assert.Equal(expected, string.Join(" ", seen));
    }

    [Fact]
    public void Threads_that_have_ended_do_not_begin_again_at_the_next_visit()
    {
        var completed = new List<int>();
        using (var first = Container.New<QuestModuleWithSilent>(completed))
        {
            first.GenerateNewQuests();
            Claim(first, 1);
            Claim(first, 1);
        }
        using var next = Container.New<QuestModuleWithSilent>(completed);
        next.GenerateNewQuests();
        Assert.Equal("1 21 31", Live(next));
    }

    [Fact]
    public void The_third_zone_brings_the_goals_of_the_camp_and_the_last_one_ends_them()
    {
        Restart();
        var module = Container.Get<QuestModuleBase>();
        Assert.Equal("", Live(module));
        Camp.OpenedTileGroups.Add(3);
        new ZoneOpenedEvent(3).Invoke();
        Assert.Equal("1", Live(module));
        Game.WaitFor(() => UIManager.Instance.IsWindowShown<QuestGettingWindow>());
        UIManager.Instance.GetWindow<QuestGettingWindow>().OnHidePressed();
        Game.WaitFor(() => UIManager.Instance.IsWindowShown<GameSceneUI>());

        // The goal has a button for its reward, so a window opens when it is reached.
        new OnMergeAnyActorsEvent().Invoke();
        Game.Run(.8f);
        Assert.True(UIManager.Instance.IsWindowShown<GameSceneUI>() && UIManager.Instance.IsWindowActiveOrBuffered<QuestCompleteWindow>(true));
        Game.WaitFor(() => UIManager.Instance.IsWindowShown<QuestCompleteWindow>());
        Game.Run(2);
        var done = UIManager.Instance.GetWindow<QuestCompleteWindow>();
        done.OnRewardClaim();
        Assert.Equal("2", Live(module));
        Game.WaitFor(() => !done.IsShown);
        Claim(module, -1);
        Game.Run(.1f);
        Assert.Equal(("", 0), (Live(module), Scene.First<QuestButtonsContainer>()!.Object.All<StarButtonBase>().Count));
        module.GenerateQuests();
        Assert.Equal(("", "1 2"), (Live(module), string.Join(" ", Camp.CompletedQuests)));
        Assert.Empty(Game.Errors);
    }
}
