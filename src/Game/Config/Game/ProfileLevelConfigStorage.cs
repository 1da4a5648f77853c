namespace Qel.Vo.Configs;

public sealed class ProfileLevelConfigStorage : ConfigStorageBase<ProfileLevelConfigStorage, ProfileLevelConfig>
{
    public override string DefaultConfigFileName => "profile_level";
    public override string OverrideName => "profile_level_override";
    public int MaxLevel => default;

    public ProfileLevelConfig? GetLevelConfig(int level) => default;

    public List<DropConfig>? GetLevelUpDrop(int level) => default;
}
