using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>Opens the prize road of the current trip and counts the prizes that wait. Shown from the first point on.</summary>
public sealed class TrophyRoadIcon : Component
{
    internal NotificationCounter _notification = null!;

    static IngameActivityItem? Trip => GameLevelManager.GetCurrentIngameActivityItem();

    protected override void OnCreated()
    {
        Object.Find<ButtonWidget>()!.Click += () =>
        {
            if (Trip is { } trip) UIManager.Instance.Show<TrophyRoadWindow>(new TrophyRoadWindowArgs(trip));
        };
        this.On<IngameActivityUpdateEvent>(_ => Count());
        Count();
    }

    protected override void OnEnabled() => Count();

    void Count()
    {
        Object.Active = Trip is { TrophyPointsCount: > 0 };
        _notification.SetValue(Trip?.GetAvailableRewardCount() ?? 0);
    }
}
