using System.ComponentModel;
using System.Diagnostics;
using Qel.Services.Push;

namespace LocalServices.Notifications;

/// <summary>Stands in for a phone's notifications: as long as the game is only minimised, the desktop shows them.</summary>
public sealed class Reminders : INotifications
{
    readonly Dictionary<int, CancellationTokenSource> _waiting = [];
    int _last;

    public int Schedule(string title, string text, TimeSpan later)
    {
        var cancelled = _waiting[++_last] = new();
        _ = Task.Delay(later, cancelled.Token).ContinueWith(_ => Show(title, text), cancelled.Token, TaskContinuationOptions.OnlyOnRanToCompletion, TaskScheduler.Default);
        return _last;
    }

    public void Cancel(int id)
    {
        if (_waiting.Remove(id, out var cancelled)) cancelled.Cancel();
    }

    // The desktop takes them away itself.
    public void RemoveShown() { }

    // Not every desktop can.
    static void Show(string title, string text)
    {
        try { Process.Start("notify-send", ["--app-name=Wrenfield", "--", title, text])?.Dispose(); }
        catch (Win32Exception) { }
    }
}
