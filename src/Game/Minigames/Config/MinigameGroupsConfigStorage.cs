namespace Qel.Vo.Configs;

public sealed class MinigameGroupsConfigStorage : ConfigStorageBase<MinigameGroupsConfigStorage, MinigameGroupsConfig>
{
    public override string DefaultConfigFileName => "mg_group";
    public override string OverrideName => "mg_group_override";

    public List<MinigameGroupsConfig> GetGroups() => [.. Data];

    public List<int> GetDropIds(string name) => [];

    public List<int> GetAllDropIds() => [];
}
