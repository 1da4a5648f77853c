namespace Qel.Services.Push;

/// <summary>Schedules notifications with the system and stores their ids, so that the next run can cancel them.</summary>
sealed class NotificationProvider
{
    static List<int> Scheduled => DevicePrefsSaveManager.Instance!.PrefsData.PushNotifications;

    internal void SendNotification(PushInfo push)
    {
        if (INotifications.Service is { } service) Scheduled.Add(service.Schedule(push.Title, push.Message, TimeSpan.FromSeconds(push.Seconds)));
    }

    internal void RemoveNotifications()
    {
        if (INotifications.Service is not { } service) return;
        foreach (var id in Scheduled) service.Cancel(id);
        Scheduled.Clear();
        service.RemoveShown();
    }
}
