namespace Qel.Vo.Configs;

public sealed class IngameActivityTrophyRoadConfigStorage : ConfigStorageBase<IngameActivityTrophyRoadConfigStorage, IngameActivityTrophyRoadConfig>
{
    public readonly record struct TrophyRoadStepConfig(IngameActivityTrophyRoadConfig FreeConfig, IngameActivityTrophyRoadConfig PaidConfig);

    public override string DefaultConfigFileName => "ingame_activity_trophy_road";
    public override string OverrideName => "ingame_activity_trophy_road_override";
    public IReadOnlyList<IngameActivityTrophyRoadConfig> TrophyRoadConfigs => Data;

    public IEnumerable<IngameActivityTrophyRoadConfig> GetTrophyRoadActivityConfigs(IngameActivityType activityType) => [];

    public List<TrophyRoadStepConfig> GetTrophyRoadConfig(IngameActivityType activityType) => [];
}
