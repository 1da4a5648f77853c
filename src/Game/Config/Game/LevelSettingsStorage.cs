namespace Qel.Vo.Configs;

public sealed class LevelSettingsStorage : ConfigStorageBase<LevelSettingsStorage, LevelSettingsConfig>
{
    static readonly string[] _sizes = ["camera_zoom_in", "camera_zoom_out"];

    public override string DefaultConfigFileName => "level_settings";
    public override string OverrideName => "level_settings_override";

    /// <summary>The number of levels without the camp.</summary>
    public int LevelsCount => Math.Max(Data.Length - 1, 0);

    public override void LoadConfigData(ConfigFilesLoadingLocator locator)
    {
        base.LoadConfigData(locator);
        if (LevelsCatalog.Instance is { } places && locator.GetConfigFile(DefaultConfigFileName, false)!.IsDownloaded) Keep(row => places.GetLevel(row.Level_ID) != null);
    }

    public override IEnumerable<string> Faults()
    {
        foreach (var place in LevelsCatalog.Instance?._levels ?? [])
            if (GetLevelSettings(place.LevelId) == null) yield return $"place {place.LevelId} has no settings";
        foreach (var row in Data)
        {
            if (_sizes.Any(size => row.Params.GetParam(size)?.FloatValue <= 0)) yield return $"nothing of place {row.Level_ID} can be seen";
            if (row is { Chest_drop: 0 } or { chest_visual: 0 }) yield return $"level {row.Level_ID} has no chest to give";
        }
    }

    public IReadOnlyList<LevelSettingsConfig> GetLevels() => Data;

    public LevelSettingsConfig? GetLevelSettings(int levelId) => Array.Find(Data, level => level.Level_ID == levelId);

    /// <summary>0 for the camp and the trips, which have no cost in the table.</summary>
    public int GetEnergyCost(int levelId) => GetLevelSettings(levelId)?.Energy_cost ?? 0;

    public bool Exists(int levelId) => GetLevelSettings(levelId) != null;

    internal LevelSettingsConfig Required(int levelId) => GetLevelSettings(levelId) ?? throw new KeyNotFoundException($"Level {levelId} has no settings");
}
