namespace Qel.Vo;

/// <summary>Measures the real frame rate, updated each second.</summary>
public static class FpsCountHelper
{
    static readonly List<int> _history = [];
    static int _current, _min, _max, _median;
    static double _begun = double.NaN;

    public static int GetCurrentFps => _current;
    public static int GetMinFps => _min;
    public static int GetMaxFps => _max;
    public static int GetMedianFps => _median;

    /// <summary>Call once in each frame.</summary>
    public static void CountFps()
    {
        // When a new host has started, its clock begins at 0 again.
        if (double.IsNaN(_begun) || _begun > Clock.RealSeconds) _begun = Clock.RealSeconds;
        if (Clock.RealSeconds - _begun > 1)
        {
            _begun = Clock.RealSeconds;
            Conclude(_history);
            _history.Clear();
        }
        if (Clock.RealDelta > 0) _history.Add(_current = (int)(1 / Clock.RealDelta));
    }

    internal static void Conclude(List<int> samples)
    {
        samples.Sort();
        (_min, _max) = samples.Count > 0 ? (samples[0], samples[^1]) : default;
        _median = samples.Count == 0 ? 0 : (samples[(samples.Count - 1) / 2] + samples[samples.Count / 2]) / 2;
    }
}
