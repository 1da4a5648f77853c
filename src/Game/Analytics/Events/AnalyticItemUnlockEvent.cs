namespace Qel.Vo;

public sealed class AnalyticItemUnlockEvent(ActorsOpenedDatabaseItem item, SpawnCause cause) : AnalyticEventBase("unlock")
{
    public ActorsOpenedDatabaseItem Item { get; } = item;
    public SpawnCause Cause { get; } = cause;
}
