namespace Qel.Vo.Configs;

public sealed class IngameActivityConfigStorage : ConfigStorageBase<IngameActivityConfigStorage, IngameActivityConfig>
{
    public override string DefaultConfigFileName => "ingame_activity";
    public override string OverrideName => "ingame_activity_override";
    public IReadOnlyList<IngameActivityConfig> ActivityConfigs => [];

    public IngameActivityConfig? GetIngameActivityConfig(IngameActivityType activityType) => default;

    public bool IsActivityExists(IngameActivityType activityType) => default;
}
