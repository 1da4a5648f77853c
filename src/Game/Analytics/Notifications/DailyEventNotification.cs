namespace Qel.Services.Push;

/// <summary>Tells of a new day. The daily chest and the trader alternate.</summary>
public sealed class DailyEventNotification : NotificationBase
{
    public override void SetPush(List<PushInfo> pushes)
    {
        var calendar = PlayerProfile.Instance.StatisticsModel;
        var (hasChest, hasTrade) = (OnboardingController.IsDailyChestRewardZoneRequestCompleted, OnboardingController.IsTradeAvailable);
        if (!hasChest && !hasTrade) return;
        var name = hasChest && (calendar.PlayDay % 2 == 0 || !hasTrade) ? "daily_bonus" : "daily_trade";
        pushes.Add(new($"[notification_title_{name}]", $"[notification_{name}]", calendar.TimeToNextDay) { GroupId = 2 });
    }
}
