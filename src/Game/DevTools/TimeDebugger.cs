using System.Diagnostics;

namespace Qel.Utils;

/// <summary>Says how long things take.</summary>
public static class TimeDebugger
{
    static readonly Dictionary<string, Stopwatch> _stopwatches = [];

    /// <summary>Called before each block: a test lets one fail here.</summary>
    internal static Action<string>? Begins { get; set; }

    public static void StartBlock(string blockName)
    {
        Begins?.Invoke(blockName);
        _stopwatches[blockName] = Stopwatch.StartNew();
    }

    /// <summary>Stops the block, also when what it measures has failed.</summary>
    public static TimeDebugObject StartBlockObject(string blockName)
    {
        StartBlock(blockName);
        return new(blockName);
    }

    /// <summary>A block that took less than so many seconds is not told.</summary>
    public static void StopBlock(string blockName, bool asError, float min)
    {
        if (!_stopwatches.Remove(blockName, out var stopwatch)) return;
        var seconds = StopTimer(stopwatch);
        if (seconds < min) return;
        var line = string.Create(CultureInfo.InvariantCulture, $"{blockName} : {seconds}");
        LogCategory.Info(line, LogCategory.Category.TimeDebugger);
        if (asError) Log.Error(line);
    }

    public static Stopwatch StartNewTimer() => Stopwatch.StartNew();

    public static float StopTimer(Stopwatch timer)
    {
        ArgumentNullException.ThrowIfNull(timer);
        timer.Stop();
        return timer.ElapsedMilliseconds / 1000f;
    }
}
