namespace Qel.Vo.Configs;

public sealed class ProfileLevelConfigStorage : ConfigStorageBase<ProfileLevelConfigStorage, ProfileLevelConfig>
{
    public override string DefaultConfigFileName => "profile_level";
    public override string OverrideName => "profile_level_override";
    public int MaxLevel { get; private set; }

    public override void LoadConfigData(ConfigFilesLoadingLocator locator)
    {
        base.LoadConfigData(locator);
        MaxLevel = Data.Select(row => row.level).DefaultIfEmpty().Max();
    }

    // A level that has no row, or needs no experience, would be offered for ever.
    public override IEnumerable<string> Faults()
    {
        if (MaxLevel < 2) yield return "players cannot reach a new level";
        for (var level = 2; level <= MaxLevel; level++)
            if (GetLevelConfig(level) is not { required_expirience: > 0 }) yield return $"player level {level} has no row, or needs no experience";
    }

    public ProfileLevelConfig? GetLevelConfig(int level) => Array.Find(Data, row => row.level == level);

    public List<DropConfig>? GetLevelUpDrop(int level)
    {
        if (GetLevelConfig(level) is { } row) return DropConfigStorage.Instance.GetDropsById(row.drop_id);
        Log.Error($"Can't find drop for {level} level");
        return null;
    }
}
