namespace Qel.Vo.Configs;

public sealed class IngameActivityConfigStorage : ConfigStorageBase<IngameActivityConfigStorage, IngameActivityConfig>
{
    public const string UserGroupParam = "bundle_value";

    ConfigGroupStorage<IngameActivityConfig> _configGroups = new();

    public override string DefaultConfigFileName => "ingame_activity";
    public override string OverrideName => "ingame_activity_override";
    public IReadOnlyList<IngameActivityConfig> ActivityConfigs => _configGroups.GetGroupConfigsFirebase();

    public override void LoadConfigData(ConfigFilesLoadingLocator locator)
    {
        base.LoadConfigData(locator);
        _configGroups = Data.ByUserGroup(UserGroupParam);
    }

    public IngameActivityConfig? GetIngameActivityConfig(IngameActivityType activityType) =>
        ActivityConfigs.FirstOrDefault(activity => activity.activity_type == activityType);

    public bool IsActivityExists(IngameActivityType activityType) => GetIngameActivityConfig(activityType) != null;
}
