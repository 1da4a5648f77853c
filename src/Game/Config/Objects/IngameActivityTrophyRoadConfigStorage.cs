namespace Qel.Vo.Configs;

public sealed class IngameActivityTrophyRoadConfigStorage : ConfigStorageBase<IngameActivityTrophyRoadConfigStorage, IngameActivityTrophyRoadConfig>
{
    /// <summary>One step of the prize road, made of two consecutive rows. The order of the rows decides, not their mark as free.</summary>
    public readonly record struct TrophyRoadStepConfig(IngameActivityTrophyRoadConfig FreeConfig, IngameActivityTrophyRoadConfig PaidConfig);

    public override string DefaultConfigFileName => "ingame_activity_trophy_road";
    public override string OverrideName => "ingame_activity_trophy_road_override";
    public IReadOnlyList<IngameActivityTrophyRoadConfig> TrophyRoadConfigs => Data;

    // A trip ends with its road, so the road must be ready to be shown.
    public override IEnumerable<string> Faults()
    {
        if (Array.Exists(Data, row => row.points < 1)) yield return "a step of a prize road needs no points";
        if (Data.CountBy(row => row.activity_type).Any(rows => rows.Value % 2 != 0)) yield return "a step of a prize road has only one prize";
    }

    public IEnumerable<IngameActivityTrophyRoadConfig> GetTrophyRoadActivityConfigs(IngameActivityType activityType) =>
        Data.Where(row => row.activity_type == activityType);

    public List<TrophyRoadStepConfig> GetTrophyRoadConfig(IngameActivityType activityType) =>
        [.. GetTrophyRoadActivityConfigs(activityType).Chunk(2).Select(pair => new TrophyRoadStepConfig(pair[0], pair[1]))];
}
