namespace Qel.Vo.Configs;

public sealed class IngameModifierStorage : ConfigStorageBase<IngameModifierStorage, IngameActivityModifierConfig>
{
    public override string DefaultConfigFileName => "ingame_activity_modifier";
    public override string OverrideName => "ingame_activity_modifier_override";

    public List<ConfigParams> GetParamsByType(IngameActivityType activityType) =>
        [.. Data.Where(row => row.Activity_type == activityType).Select(row => row.Params)];
}
