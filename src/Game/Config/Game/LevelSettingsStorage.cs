namespace Qel.Vo.Configs;

public sealed class LevelSettingsStorage : ConfigStorageBase<LevelSettingsStorage, LevelSettingsConfig>
{
    public override string DefaultConfigFileName => "level_settings";
    public override string OverrideName => "level_settings_override";

    /// <summary>Without the camp.</summary>
    public int LevelsCount => Math.Max(Data.Length - 1, 0);

    public IReadOnlyList<LevelSettingsConfig> GetLevels() => Data;

    public LevelSettingsConfig? GetLevelSettings(int levelId) => default;

    public int GetEnergyCost(int levelId) => default;

    public bool Exists(int levelId) => default;
}
