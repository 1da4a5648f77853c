using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>Leads to the prizes of the trip that is under way, from the first point on, and counts those that wait.</summary>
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
        EventObserversDisposer.BindGameEventObserver<IngameActivityUpdateEvent>(this, _ => Count());
        Count();
    }

    protected override void OnEnabled() => Count();

    void Count()
    {
        Object.Active = Trip is { TrophyPointsCount: > 0 };
        _notification.SetValue(Trip?.GetAvailableRewardCount() ?? 0);
    }
}
