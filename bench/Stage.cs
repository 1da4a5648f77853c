using Engine;
using Raylib_cs;

namespace Bench;

/// <summary>A window whose frames follow each other without pauses, drawn as in the game.</summary>
static class Stage
{
    public static void Open()
    {
        if (!Screen.HasWindow && !Window.Open("Measuring")) throw new InvalidOperationException("Measuring needs a screen: xvfb-run -a COMMAND");
        Raylib.ClearWindowState(ConfigFlags.VSyncHint);
    }

    /// <summary>Opens the window with a scene, and runs frames until its pictures are drawn.</summary>
    public static void Open(Func<SceneObject> scene)
    {
        Open();
        Loop.Begin(scene);
        for (var i = 0; i < 120; i++) Frame();
    }

    public static void Frame()
    {
        Window.Listen();
        Loop.Frame(1 / 60f);
    }

    /// <summary>Durations of the calls in milliseconds, the shortest first.</summary>
    public static List<double> Time(int times, Action call)
    {
        var all = new List<double>();
        for (var i = 0; i < times; i++)
        {
            var start = System.Diagnostics.Stopwatch.GetTimestamp();
            call();
            all.Add(System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        all.Sort();
        return all;
    }

    /// <summary>Runs a frame without drawing.</summary>
    public static void GameFrame()
    {
        var hadWindow = Screen.HasWindow;
        Screen.HasWindow = false;
        Loop.Frame(1 / 60f);
        Screen.HasWindow = hadWindow;
    }

    /// <summary>The median of bytes allocated by a call, so that work done once a second does not count.</summary>
    public static long Garbage(int times, Action call)
    {
        var all = new long[times];
        for (var i = 0; i < times; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            call();
            all[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Array.Sort(all);
        return all[times / 2];
    }
}
