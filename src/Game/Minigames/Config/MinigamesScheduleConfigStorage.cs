namespace Qel.Vo.Configs;

public sealed class MinigamesScheduleConfigStorage : ConfigStorageBase<MinigamesScheduleConfigStorage, MinigamesScheduleConfig>
{
    public override string DefaultConfigFileName => "minigames_schedule";
    public override string OverrideName => "minigames_schedule_override";

    public MinigamesScheduleConfig? GetConfig(MinigameType type) => default;

    public List<MinigamesScheduleConfig> GetConfigs() => [.. Data];
}
