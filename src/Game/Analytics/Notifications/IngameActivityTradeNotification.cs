namespace Qel.Services.Push;

/// <summary>Reminds the player that a trip still needs things.</summary>
public sealed class IngameActivityTradeNotification(int secondsInactive) : NotificationBase
{
    public override void SetPush(List<PushInfo> pushes)
    {
        if (PlayerProfile.Instance.IngameActivityModel.CurrentIngameActivity is { } trip && !trip.IsTradeDone())
            pushes.Add(new("[notification_title_give_event_items]", "[notification_give_event_items]", secondsInactive) { GroupId = 3 });
    }
}
