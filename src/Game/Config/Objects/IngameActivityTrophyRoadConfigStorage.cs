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
        var prizes = Data.CountBy(row => row.activity_type).ToDictionary();
        foreach (var trip in IngameActivityConfigStorage.Instance.Data.Select(row => row.activity_type))
            if (prizes.GetValueOrDefault(trip) is var count && (count == 0 || count % 2 != 0)) yield return $"the trip to {trip} has {count} prizes, not two for each step";
        if (Array.Exists(Data, row => row is { points: < 1 } or { actor_static: 0, actor_dynamic: 0 })) yield return "a step of a prize road needs no points, or gives nothing";
    }

    public IEnumerable<IngameActivityTrophyRoadConfig> GetTrophyRoadActivityConfigs(IngameActivityType activityType) =>
        Data.Where(row => row.activity_type == activityType);

    public List<TrophyRoadStepConfig> GetTrophyRoadConfig(IngameActivityType activityType) =>
        [.. GetTrophyRoadActivityConfigs(activityType).Chunk(2).Select(pair => new TrophyRoadStepConfig(pair[0], pair[1]))];
}
