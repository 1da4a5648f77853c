namespace Qel.Vo.Configs;

/// <summary>The order of the minigames, and how long each is announced and open.</summary>
public sealed class MinigamesScheduleConfigStorage : ConfigStorageBase<MinigamesScheduleConfigStorage, MinigamesScheduleConfig>
{
    public override string DefaultConfigFileName => "minigames_schedule";
    public override string OverrideName => "minigames_schedule_override";

    public override IEnumerable<string> Faults() => from row in Data where row.Duration < 1 select $"the turn of {row.Type} is over as it begins";

    public MinigamesScheduleConfig? GetConfig(MinigameType type) => Data.FirstOrDefault(row => row.Type == type);

    public List<MinigamesScheduleConfig> GetConfigs() => [.. Data];
}
