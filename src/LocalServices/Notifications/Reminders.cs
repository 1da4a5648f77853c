using System.Collections.Concurrent;
using System.ComponentModel;
using System.Diagnostics;
using Engine;
using Qel.Services.Push;

namespace LocalServices.Notifications;

/// <summary>Replaces a phone's notifications: the desktop shows them while the game is minimised.</summary>
public sealed class Reminders : INotifications
{
    const string Desktop = "org.freedesktop.Notifications";

    readonly Dictionary<int, CancellationTokenSource> _waiting = [];
    readonly ConcurrentQueue<string> _shown = [];
    int _last;

    public int Schedule(string title, string text, TimeSpan later)
    {
        var cancelled = _waiting[++_last] = new();
        // On a worker thread, since a minimised game runs no frames.
        Task.Run(async () =>
        {
            await Task.Delay(later, cancelled.Token);
            if (await Ask("Notify", "Wrenfield", "0", App.IconFile, title, text, "[]", "{}", "-1") is { } number) _shown.Enqueue(number);
        });
        return _last;
    }

    public void Cancel(int id)
    {
        if (_waiting.Remove(id, out var cancelled)) cancelled.Cancel();
    }

    public void RemoveShown()
    {
        while (_shown.TryDequeue(out var number)) _ = Ask("CloseNotification", number);
    }

    // Calls the desktop's notification service and returns the notification's number, or null when there is no such service.
    static async Task<string?> Ask(string method, params string[] arguments)
    {
        try
        {
            using var call = Process.Start(new ProcessStartInfo("gdbus",
                ["call", "--session", "--dest", Desktop, "--object-path", "/org/freedesktop/Notifications", "--method", $"{Desktop}.{method}", "--", .. arguments])
            { RedirectStandardOutput = true, RedirectStandardError = true })!;
            return (await call.StandardOutput.ReadToEndAsync()).Split(' ', ',') is [_, var number, ..] ? number : null;
        }
        catch (Win32Exception) { return null; }
    }
}
