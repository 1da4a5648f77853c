using static Qel.Vo.ActorStaticType;
using static Qel.Vo.GlobalEnums.Conditions;

namespace Interaction.Tests.Quests;

/// <summary>A level with two goals and a side quest, which is left and entered again.</summary>
public sealed class LevelQuestTests : TapTest
{
    const int Level = 9;

    static readonly QuestConfigsStorage _table = QuestConfigsStorage.Instance;
    readonly QuestConfig[] _before;
    int _wins;

    public LevelQuestTests() : base(Level, "oooooo", "......", "......")
    {
        _before = _table.Data;
        Config.Tests.Tables.Fill(_table, Goal(1, "Stone_1"), Goal(2, "Bone_1"), new QuestConfig { ID = 3, lvl_id = Level, cond = get_object, condition_param = "Coin_bronze", condition_count = 4, thread = 1, Experience = 5 });
        Begin();
    }

    static QuestModuleBase Module => Scene.AllOpen[0].Container.Get<QuestModuleBase>();
    static List<QuestBase> Quests => Module.AllMissions;
    static string Progress => string.Join(" ", Quests.Select(quest => $"{quest.CurProgress}/{quest.NeedProgress}"));

    static QuestConfig Goal(int id, string target) => new() { ID = id, lvl_id = Level, is_win_condition = true, cond = get_object, condition_param = target, condition_count = 2 };

    public override void Dispose()
    {
        base.Dispose();
        EventObserversDisposer.ClearEventObservers(this);
        Config.Tests.Tables.Fill(_table, _before);
    }

    void Begin()
    {
        Restart();
        EventObserversDisposer.ClearEventObservers(this);
        this.On<OnLevelCompleteEvent>(_ => _wins++);
    }

    void Save()
    {
        var save = Scene.First<SaveListenerBase>()!.StartSaveProcess(true);
        Game.WaitFor(() => save.IsCompleted);
    }

    [Fact]
    public void Half_done_goals_come_back_and_the_last_one_wins_once()
    {
        Assert.Equal("0/2 0/2 0/4", Progress);
        Put(Stone_1, 0, 0);
        Put(Stone_1, 1, 0);
        Put(Bone_1, 2, 0);
        Put(Coin_bronze, 3, 0);
        Assert.Equal(("2/2 1/2 1/4", 0), (Progress, _wins));
        Save();
        Begin();
        Assert.Equal(("2/2 1/2 1/4", 0), (Progress, _wins));
        Put(Bone_1, 4, 0);
        Assert.Equal(("2/2 2/2 1/4", 1), (Progress, _wins));
        Put(Bone_1, 5, 0);
        Assert.Equal(1, _wins);
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void What_grows_out_of_a_seed_counts_as_grown()
    {
        Config.Tests.Tables.Fill(_table, new QuestConfig { ID = 1, lvl_id = Level, is_win_condition = true, cond = germinate, condition_param = "Fruit_tree_1", condition_count = 1 });
        Begin();
        Put(Fruit_seeds_1, 0, 0);
        Pass(110);
        Game.Run(1);
        Assert.Equal(1, _wins);
    }

    [Fact]
    public void Land_counts_as_healed_even_if_the_game_ends_before_the_water_arrives()
    {
        Config.Tests.Tables.Fill(_table, new QuestConfig { ID = 1, lvl_id = Level, is_win_condition = true, cond = heal, condition_count = 6 });
        Begin();
        Scene.First<WaterHealController>()!.Heal(4, new(0, 0));
        Game.Run(.1f);
        Assert.Equal("0/6", Progress);
        Begin();
        Assert.Equal("4/6", Progress);
        Scene.First<WaterHealController>()!.Heal(2, new(0, 0));
        Game.Run(4);
        Assert.Equal(("6/6", 1), (Progress, _wins));
    }

    [Fact]
    public void Records_that_fit_no_row_any_more_begin_anew()
    {
        Put(Stone_1, 0, 0);
        Save();
        var saves = PlayerProfile.Instance.LevelsModel.GetLevelData(Level)!.PlayerLevelQuestData!.QuestSaves;
        saves[0] = new QuestTimeSaveData { QuestId = 1, TimeLeft = 9 };
        saves[1].QuestId = 999;
        Module.Dispose();
        Quests.Clear();
        Module.GenerateQuests();
        Assert.Equal([1, 2, 3], Quests.Select(quest => quest.ID));
    }
}
