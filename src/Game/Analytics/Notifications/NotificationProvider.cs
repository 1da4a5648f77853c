namespace Qel.Services.Push;

/// <summary>Hands notifications to the system, and remembers their numbers: the next run cancels what this one has left.</summary>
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
