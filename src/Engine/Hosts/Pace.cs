using System.Diagnostics;
using Raylib_cs;

namespace Engine;

/// <summary>Keeps the frame rate that the game wishes for, as far as the screen can show it.</summary>
static class Pace
{
    static long _last, _due;
    static bool _isSoftware;
    static int _screen = 60;

    /// <summary>Off for measuring: each frame follows at once.</summary>
    internal static bool IsKept { get; set; } = true;

    /// <summary>For films: each frame counts as long as this, however long it takes.</summary>
    internal static float? FrameSeconds { get; set; }

    internal static void Begin()
    {
        _isSoftware = Driver.IsSoftware();
        _last = _due = Stopwatch.GetTimestamp();
        LookAtScreen();
    }

    /// <summary>The window may have moved to another screen.</summary>
    internal static void LookAtScreen()
    {
        var rate = Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor());
        _screen = rate > 0 ? Math.Max(rate, 30) : 60;
    }

    /// <summary>Waits until the next frame is due, listening meanwhile, and returns the seconds since the last one.</summary>
    internal static float Next(Action listen)
    {
        listen();
        var frame = Stopwatch.Frequency / Rate();
        _due = Math.Max(_due + frame, Stopwatch.GetTimestamp() - frame);
        while (IsKept && Left() > .0005)
        {
            Thread.Sleep(Left() > .0015 ? 1 : 0);
            listen();
        }
        var now = Stopwatch.GetTimestamp();
        var seconds = Stopwatch.GetElapsedTime(_last, now).TotalSeconds;
        _last = now;
        return FrameSeconds ?? (float)seconds;

        double Left() => Stopwatch.GetElapsedTime(Stopwatch.GetTimestamp(), _due).TotalSeconds;
    }

    // With a graphics card the swap waits for the screen: this clock is a little faster, or the two would beat against each other.
    static long Rate()
    {
        var wish = Math.Max(Screen.FrameRate, 1);
        if (_isSoftware) return Math.Min(wish, Math.Min(_screen, 60));
        return wish < _screen ? wish : _screen + _screen / 20 + 1;
    }
}
