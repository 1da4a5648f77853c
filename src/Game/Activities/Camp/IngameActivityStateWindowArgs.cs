namespace Qel.Vo;

public sealed record IngameActivityStateWindowArgs(IngameActivityItem? IngameActivity, IngameActivityType IngameActivityType, IngameActivityState State, int CurrentBirdPower, int RequiredBirdPower) : IWindowArgs
{
    public bool IsOutdated => IngameActivity is { IsCurrent: false };
}
