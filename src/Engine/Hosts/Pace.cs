using System.Diagnostics;
using Raylib_cs;

namespace Engine;

/// <summary>Keeps the frame rate that the game asks for, up to what the screen can show.</summary>
static class Pace
{
    static long _last, _due;
    static bool _isSoftware;
    static int _screen = 60;

    /// <summary>False for measuring: each frame follows at once.</summary>
    internal static bool IsKept { get; set; } = true;

    /// <summary>Seconds that pass in the game with each frame, however long it really takes. Films are recorded with it.</summary>
    internal static float? FrameSeconds { get; set; }

    internal static void Begin()
    {
        _isSoftware = Driver.IsSoftware();
        _last = _due = Stopwatch.GetTimestamp();
        LookAtScreen();
    }

    /// <summary>Reads the refresh rate again, since the window may have moved to another screen.</summary>
    internal static void LookAtScreen()
    {
        var rate = Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor());
        _screen = rate > 0 ? Math.Max(rate, 30) : 60;
    }

    /// <summary>Waits until the next frame is due, and returns the seconds since the last one. Calls listen while it waits.</summary>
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

    // With a graphics card the swap waits for the screen. This clock runs slightly faster, since two nearly equal rates would make frames stutter.
    static long Rate()
    {
        var wish = Math.Max(Screen.FrameRate, 1);
        if (_isSoftware) return Math.Min(wish, Math.Min(_screen, 60));
        return wish < _screen ? wish : _screen + _screen / 20 + 1;
    }
}
