namespace Qel.Vo;

public sealed class IngameActivityEndWindowArgs(IngameActivityItem trip, Action onHome) : IWindowArgs
{
    public IngameActivityItem Trip { get; } = trip;
    public Action OnHome { get; } = onHome;
    public bool IsOutdated => !Trip.IsCurrent;
}
