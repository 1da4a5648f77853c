namespace Qel.Vo.Configs;

public sealed class DailyTradeTaskPoolConfigStorage : ConfigStorageBase<DailyTradeTaskPoolConfigStorage, DailyTradeTaskPoolConfig>
{
    public const string UserGroupParam = "ingame_rewards";

    public override string DefaultConfigFileName => "daily_trade_task_pool";
    public override string OverrideName => "daily_trade_task_pool_override";

    public List<DailyTradeTaskPoolConfig> GetTasksConfigs() => [];

    public DailyTradeTaskPoolConfig GetTask() =>
        throw new InvalidOperationException("DailyTradeTaskPoolConfigStorage: no configs task that meet the conditions");

    public DailyTradeTaskPoolConfig GetTaskById(int taskId) =>
        throw new InvalidOperationException($"DailyTradeTaskPoolConfigStorage: no task by id: {taskId}");

    public DropConfig GetReward(DropApConfig.SourceType sourceType) =>
        throw new InvalidOperationException("DailyTradeTaskPoolConfigStorage: no configs reward that meet the conditions");

    public DropConfig GetRewardById(int dropId, DropApConfig.SourceType sourceType) =>
        throw new InvalidOperationException($"DailyTradeTaskPoolConfigStorage: no reward by id: {dropId}");

    public List<DailyTradeTaskPoolConfig> GetConfigs() => [.. Data];
}
