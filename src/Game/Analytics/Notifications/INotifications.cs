namespace Qel.Services.Push;

/// <summary>Notifications that the system shows while the game is closed.</summary>
public interface INotifications
{
    /// <summary>Null when the platform has no notifications.</summary>
    static INotifications? Service { get; set; }

    /// <summary>Returns an id to cancel the notification.</summary>
    int Schedule(string title, string text, TimeSpan later);

    /// <summary>Cancels a notification. Ids from an earlier run may be unknown and are ignored.</summary>
    void Cancel(int id);

    void RemoveShown();
}
