using System.Text.Json;

namespace Config.Tests;

/// <summary>Reads rows from the text of a file, and divides players into groups by rows.</summary>
public sealed class FrameworkTests : IDisposable
{
    readonly string _before = App.Folder;
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory();

    public FrameworkTests() => App.Folder = _folder.FullName;

    public void Dispose()
    {
        App.Folder = _before;
        _folder.Delete(recursive: true);
    }

    [Fact]
    public void Columns_are_found_by_name_numbers_come_as_text_and_enumerations_either_way()
    {
        var rows = Read("""{"items":[{"drop_id":"7","Event_Type":"merge_dynamic_object","VALUE":3,"note":"for us"},{"Event_type":5}]}""");
        Assert.Equal((7, GlobalEnums.EventType.merge_dynamic_object, 3, ""), (rows[0].Drop_ID, rows[0].Event_type, rows[0].Value, rows[0].Param_Name_1));
        Assert.Equal((0, (GlobalEnums.EventType)5), (rows[1].Drop_ID, rows[1].Event_type));
    }

    [Theory]
    [InlineData("""{"Items":[{"Drop_ID":1},{"Drop_ID":"one"}]}""", "The table drop cannot be read: row 2, column Drop_ID")]
    [InlineData("""{"Items":[{"Event_type":"marge"}]}""", "The table drop cannot be read: row 1, column Event_type")]
    [InlineData("<html>", "The table drop cannot be read at line 1")]
    [InlineData("null", "The table drop has no rows")]
    [InlineData("", "The table drop cannot be read at line 1")]
    public void A_wrong_value_is_named_by_its_place_and_a_copy_of_it_removed(string text, string message)
    {
        ConfigsHelper.SaveConfig("drop", text);
        Assert.Equal(message, Assert.Throws<InvalidDataException>(() => Read(null)).Message);
        Assert.False(ConfigsHelper.LocalLoader.IsLoaderValid("drop"));
    }

    [Fact]
    public void The_newest_copy_holds_and_a_broken_one_gives_way_to_the_built_in_one()
    {
        const string row = """{"Items":[{"level":2,"required_expirience":77}]}""";
        ConfigsHelper.SaveConfig("profile_level", row);
        Keep(("profile_level", 5), ("quests", 9));
        Start();
        Assert.Equal(77, Assert.Single(ProfileLevelConfigStorage.Instance.Data).required_expirience);
        Assert.NotEmpty(QuestConfigsStorage.Instance.Data);
        Assert.Equal("""{"Meta":{"Version":0,"UtcTime":"0001-01-01T00:00:00"},"Versions":{"profile_level":5}}""", File.ReadAllText(ConfigsHelper.GetLocalSavePath("versions")));

        ConfigsHelper.SaveConfig("profile_level", "{");
        Start();
        Assert.True(ProfileLevelConfigStorage.Instance.Data.Length > 1);
        Assert.False(ConfigsHelper.LocalLoader.IsLoaderValid("profile_level"));

        File.WriteAllText(ConfigsHelper.GetLocalSavePath("versions"), "null");
        Start();
        Assert.EndsWith("""
            "Versions":{}}
            """, File.ReadAllText(ConfigsHelper.GetLocalSavePath("versions")));
    }

    [Fact]
    public void A_group_has_its_own_rows_and_what_it_lacks_from_the_default_one()
    {
        var groups = new ConfigGroupStorage<DropConfig>();
        groups.InitGroups([Row(0, 1), Row(0, 2), Row(1, 2), Row(2, 3)]);
        Assert.Equal([(0, 1), (0, 2)], Group(0));
        Assert.Equal([(0, 1), (1, 2)], Group(1));
        Assert.Equal([(0, 1), (0, 2), (2, 3)], Group(2));
        Assert.Equal(Group(0), Group(9));
        Assert.Same(groups.GetGroupConfigs(1), groups.GetGroupConfigs(1));

        static DropConfig Row(int group, int id) => new() { user_group = group, Drop_ID = id };
        IEnumerable<(int, int)> Group(int id) => groups.GetGroupConfigs(id).Select(row => (row.UserGroup, row.ItemId));
    }

    static DropConfig[] Read(string? text)
    {
        if (text != null) ConfigsHelper.SaveConfig("drop", text);
        var file = new ConfigFileMeta("drop", "") { CurLoader = ConfigsHelper.LocalLoader };
        file.LoadConfig().Wait();
        return file.GetParsedData<DropConfig>();
    }

    static void Keep(params (string File, int Version)[] versions) =>
        ConfigsHelper.SaveConfig("versions", JsonSerializer.Serialize(new { Versions = versions.ToDictionary(file => file.File, file => file.Version) }));

    static void Start()
    {
        using var host = new HeadlessHost(() => new SceneObject());
        var load = ConfigsLocalLoader.LoadLocalConfigs();
        host.WaitFor(() => load.IsCompleted);
        load.GetAwaiter().GetResult();
    }
}
