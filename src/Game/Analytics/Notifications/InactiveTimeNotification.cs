namespace Qel.Services.Push;

/// <summary>Reminds a player who has been away for a while.</summary>
public sealed class InactiveTimeNotification(int secondsInactive, string title = "[notification_1_title]", string description = "[notification_1]") : NotificationBase
{
    public override void SetPush(List<PushInfo> pushes) => pushes.Add(new(title, description, secondsInactive));
}
