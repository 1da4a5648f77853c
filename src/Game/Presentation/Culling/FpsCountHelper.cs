namespace Qel.Vo;

/// <summary>How many frames a second really come, by the last whole second.</summary>
public static class FpsCountHelper
{
    static readonly List<int> _history = [];
    static double _begun = double.NaN;

    public static int GetMedianFps { get; private set; }

    /// <summary>Once a frame.</summary>
    public static void CountFps()
    {
        // A new host's clock begins again.
        if (double.IsNaN(_begun) || _begun > Clock.RealSeconds) _begun = Clock.RealSeconds;
        if (Clock.RealSeconds - _begun > 1)
        {
            _begun = Clock.RealSeconds;
            Conclude(_history);
            _history.Clear();
        }
        if (Clock.RealDelta > 0) _history.Add((int)(1 / Clock.RealDelta));
    }

    internal static void Conclude(List<int> samples)
    {
        samples.Sort();
        GetMedianFps = samples.Count == 0 ? 0 : (samples[(samples.Count - 1) / 2] + samples[samples.Count / 2]) / 2;
    }
}
