using System.Text.Json;

namespace Config.Tests;

/// <summary>Fills tables from rows that stand in a test, on the way that the game takes from its files.</summary>
static class Tables
{
    static readonly JsonSerializerOptions _columns = new() { IncludeFields = true, IgnoreReadOnlyProperties = true };

    /// <summary>All rows stand in the table's first file; its others are empty.</summary>
    public static void Fill<TRow>(IConfigStorage table, params TRow[] rows) where TRow : class => Fill(table, ("", rows));

    /// <summary>Fills a table. Files that are not named stay empty. A game that is played afterwards reads all tables anew.</summary>
    public static void Fill(IConfigStorage table, params (string File, object[] Rows)[] files)
    {
        var locator = new ConfigFilesLoadingLocator();
        table.Configurate(locator);
        ConfigsHelper.CurrentConfigVersionMeta = default;
        var isFirst = true;
        foreach (var meta in locator.GetConfigMetas(false))
        {
            var rows = files.FirstOrDefault(file => file.File == meta.FileName || (isFirst && file.File == "")).Rows ?? [];
            meta.CurLoader = new Written($$"""{"Items":[{{string.Join(",", rows.Select(row => JsonSerializer.Serialize(row, row.GetType(), _columns)))}}]}""");
            isFirst = false;
        }
        Task.WaitAll(locator.LoadConfigJson());
        table.LoadConfigData(locator);
    }

    /// <summary>Fills all tables from the files of a folder.</summary>
    public static void FillAll(string folder)
    {
        List<IConfigStorage> tables =
        [
            GeneralConfigStorage.Instance, ActorConfigStorage.Instance, DropConfigStorage.Instance, DropAPStorage.Instance, ZonesConfigStorage.Instance,
            IngameActivityConfigStorage.Instance, IngameActivityTrophyRoadConfigStorage.Instance, IngameModifierStorage.Instance, ShopConfigsStorage.Instance,
            QuestConfigsStorage.Instance, DailyTradeTaskPoolConfigStorage.Instance, LevelSettingsStorage.Instance, ProfileLevelConfigStorage.Instance,
            RewardPoolStorage.Instance, UserBonusConfigStorage.Instance, ScoreStorage.Instance, AnimalBehaviourStorage.Instance, AnalyticConfigStorage.Instance,
            TutorialDialogConfigStorage.Instance, LocalizationManager.Instance,
            MinigamesConfigStorage.Instance, MinigamesScheduleConfigStorage.Instance, MinigameGroupsConfigStorage.Instance,
        ];
        var locator = new ConfigFilesLoadingLocator();
        foreach (var table in tables) table.Configurate(locator);
        foreach (var meta in locator.GetConfigMetas(false)) meta.CurLoader = new Written(File.ReadAllText(Path.Combine(folder, meta.FileName + ".json")));
        Task.WaitAll(locator.LoadConfigJson());
        locator.ApplyParsedConfigs(tables);
    }

    /// <summary>Returns what an action logs.</summary>
    public static List<string> LogOf(Action action)
    {
        var (before, lines) = (Log.Handler, new List<string>());
        Log.Handler = (_, text, _) => lines.Add(text);
        try { action(); }
        finally { Log.Handler = before; }
        return lines;
    }

    sealed class Written(string text) : ConfigFileLoaderBase("")
    {
        public override Task<string> LoadFile(string file) => Task.FromResult(text);
    }
}
