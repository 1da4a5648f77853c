using System.Text.Json;
using System.Text.Json.Nodes;

namespace Config.Tests;

/// <summary>Starts with a table that was downloaded before: the game's own one, but spoilt.</summary>
public sealed class SavedTablesTests : IDisposable
{
    readonly string _before = App.Folder;
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory();
    readonly LevelsCatalog? _places = LevelsCatalog.Instance;

    public SavedTablesTests()
    {
        AssetCatalogue.List();
        App.Folder = _folder.FullName;
        LevelsCatalog.Instance = Store.Find<LevelsCatalog>("Levels/LevelsCatalog");
        Assert.DoesNotContain(Start(), line => line.Contains("left out"));
    }

    public void Dispose()
    {
        LevelsCatalog.Instance = _places;
        App.Folder = _before;
        _folder.Delete(recursive: true);
    }

    [Fact]
    public void The_game_s_own_tables_have_no_faults() => Assert.Empty(ConfigsHelper.GetAllConfigStorages().SelectMany(table => table.Faults()));

    [Theory]
    [InlineData("animal_behaviour", "Sequence=5 Behaviour=7", "Value=0", "birds never arrive")]
    [InlineData("animal_behaviour", "Param=4", "", "birds never choose to harvest")]
    [InlineData("drop", "Drop_ID=10035", "", "drop 10035 is to be given")]
    [InlineData("drop", "Event_type=5 Object_id=45", "", "Fruit_from_tree_1 has nothing to give")]
    [InlineData("drop", "Drop_ID=10035", "Value=0", "a row of drop 10035 gives nothing")]
    [InlineData("dynamic_objects", "Type=7", "", "chicken1 merges into")]
    [InlineData("atl_static_objects", "", "", "atl_static_objects has no rows")]
    [InlineData("general", "ParamName=long_tap_delay", "ParamValue=0", "long_tap_delay = 0")]
    [InlineData("ingame_activity", "id=1", "duration=0", "is over as it begins")]
    [InlineData("ingame_activity", "id=2", "trade_static_actor_1=20331", "needs ATL_Flower_bushes_9")]
    [InlineData("ingame_activity_trophy_road", "activity_type=1 points=10 is_free=true", "", "not two for each step")]
    [InlineData("ingame_activity_trophy_road", "points=10", "points=0", "a step of a prize road needs no points")]
    [InlineData("level_settings", "Level_ID=7", "", "place 7 has no settings")]
    [InlineData("level_settings", "Level_ID=4", "Chest_drop=0", "level 4 has no chest to give")]
    [InlineData("level_settings", "Level_ID=4", "ParamValue_2=0", "nothing of place 4 can be seen")]
    [InlineData("level_zone_settings", "Area_id=1", "", "nobody can open zone 1")]
    [InlineData("level_zone_settings", "Area_id=402", "", "nobody can open zone 402")]
    [InlineData("mg_group", "Name=garden", "", "garden has no prizes")]
    [InlineData("minigames_schedule", "Type=2", "Duration=0", "the turn of WheelOfFortune is over as it begins")]
    [InlineData("profile_level", "level=9", "", "player level 9 has no row")]
    [InlineData("profile_level", "level=9", "required_expirience=0", "player level 9 has no row, or needs no experience")]
    [InlineData("quests", "lvl_id=4 is_win_condition=true", "", "level 4 has no goal")]
    [InlineData("quests", "lvl_id=6 cond=2", "condition_count=0", "quest 609 of place 6 is over as it begins")]
    [InlineData("rewards_pool_new", "Pool_ID=6 IsChallenge=true", "", "timed level 6 has no bird")]
    [InlineData("rewards_pool_new", "Pool_ID=6 IsChallenge=true", "Dynamic=0", "a prize of pool 6 does not exist")]
    [InlineData("user_bonus", "ID=9003", "", "drop 588 gives a bonus that lasts no time")]
    public void A_table_that_would_keep_a_player_stuck_is_refused(string table, string rows, string change, string fault)
    {
        Save(table, rows, change);
        Assert.Contains(Start(), line => line.StartsWith("The downloaded tables are left out") && line.Contains(fault));
        Assert.False(File.Exists(ConfigsHelper.GetLocalSavePath(table)));
        Assert.DoesNotContain(Start(), line => line.Contains("left out"));
    }

    [Theory]
    [InlineData("ingame_activity", "id=2", "id=3 activity_type=3")]
    [InlineData("level_settings", "Level_ID=9", "Level_ID=99")]
    [InlineData("level_zone_settings", "Area_id=13", "Area_id=90 ParamValue_2=Small_totem_dragon")]
    [InlineData("level_zone_settings", "Area_id=13", "Area_id=90 ParamName_3=")]
    [InlineData("minigames_schedule", "Type=4", "Type=5")]
    [InlineData("quests", "ID=2501", "cond=99")]
    [InlineData("quests", "ID=2501", "condition_param=999")]
    [InlineData("rewards_pool_new", "Pool_ID=29 Price=45", "Dynamic=999")]
    [InlineData("shop_config", "shop_item_id=131", "price=-1")]
    [InlineData("shop_config", "shop_item_id=131", "price_step=-1")]
    [InlineData("shop_config", "shop_item_id=131", "param_2=ingame_activity_filter value_2=Moon")]
    [InlineData("shop_config", "shop_item_id=131", "value_1=some")]
    public void Rows_that_this_version_cannot_use_are_left_out(string table, string like, string but)
    {
        Save(table, like, but, isNew: true);
        var log = Start();
        Assert.Contains($"{table}: 1 rows are left out, since this version cannot use them", log);
        Assert.True(File.Exists(ConfigsHelper.GetLocalSavePath(table)), string.Join('\n', log));
    }

    static List<string> Start() => Tables.LogOf(() => Task.Run(ConfigsLocalLoader.LoadLocalConfigs).Wait());

    // The chosen rows get other values, or are removed without any. With isNew, a copy of them gets these values.
    static void Save(string table, string rows, string change, bool isNew = false)
    {
        var saved = JsonNode.Parse(Store.Find<string>($"{ConfigsHelper.RootConfigPath}/{table}")!)!;
        var all = saved["Items"]!.AsArray();
        var chosen = all.Where(row => Parts(rows).All(part => $"{row![part.Column]}" == part.Value)).ToList();
        Assert.NotEmpty(chosen);
        foreach (var row in chosen)
        {
            if (change == "") all.Remove(row);
            var changed = isNew ? row!.DeepClone() : row!;
            if (isNew) all.Add(changed);
            foreach (var (column, value) in Parts(change)) changed[column] = value;
        }
        ConfigsHelper.SaveConfig(table, saved.ToJsonString());
        ConfigsHelper.SaveConfig(ConfigsHelper.VersionsFile, JsonSerializer.Serialize(new { Meta = new { Version = 9, UtcTime = "2026-01-01T00:00:00" }, Versions = new Dictionary<string, int> { [table] = 5 } }));
    }

    static IEnumerable<(string Column, string Value)> Parts(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(part => (part.Split('=')[0], part.Split('=')[1]));
}
