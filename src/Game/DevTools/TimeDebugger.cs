using System.Diagnostics;

namespace Qel.Utils;

/// <summary>Measures and logs how long named blocks of code take.</summary>
public static class TimeDebugger
{
    static readonly Dictionary<string, Stopwatch> _stopwatches = [];

    /// <summary>Called before each block. Tests use it to make a block fail.</summary>
    internal static Action<string>? Begins { get; set; }

    public static void StartBlock(string blockName)
    {
        Begins?.Invoke(blockName);
        _stopwatches[blockName] = Stopwatch.StartNew();
    }

    /// <summary>Measures until the returned object is disposed, even when the block throws.</summary>
    public static TimeDebugObject StartBlockObject(string blockName)
    {
        StartBlock(blockName);
        return new(blockName);
    }

    /// <summary>Logs the duration when it is at least min seconds.</summary>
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
