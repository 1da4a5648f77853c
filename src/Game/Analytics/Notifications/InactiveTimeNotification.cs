namespace Qel.Services.Push;

/// <summary>The player was away for long.</summary>
public sealed class InactiveTimeNotification(int secondsInactive, string title = "[notification_1_title]", string description = "[notification_1]") : NotificationBase
{
    public override void SetPush(List<PushInfo> pushes) => pushes.Add(new(title, description, secondsInactive));
}
