using System.Collections.Concurrent;
using System.ComponentModel;
using System.Diagnostics;
using Engine;
using Qel.Services.Push;

namespace LocalServices.Notifications;

/// <summary>Stands in for a phone's notifications: as long as the game is only minimised, the desktop shows them.</summary>
public sealed class Reminders : INotifications
{
    const string Desktop = "org.freedesktop.Notifications";

    readonly Dictionary<int, CancellationTokenSource> _waiting = [];
    readonly ConcurrentQueue<string> _shown = [];
    int _last;

    public int Schedule(string title, string text, TimeSpan later)
    {
        var cancelled = _waiting[++_last] = new();
        // On a worker: the game stands still meanwhile.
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

    // The number that the desktop gives in brackets, if it gives one. Not every desktop shows notifications.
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
