namespace Qel.Vo;

public sealed class IngameActivityTradeWindowArgs(IngameActivityItem ingameActivity) : IWindowArgs
{
    public IngameActivityItem IngameActivity { get; } = ingameActivity;
    public bool IsOutdated => !IngameActivity.IsCurrent;
}
