namespace Engine;

/// <summary>Reports the progress of pictures that are drawn in advance.</summary>
sealed class Preparation
{
    readonly TaskCompletionSource _end = new();
    readonly int _all;
    readonly Action<float>? _progress;
    int _done = -1;

    internal Preparation(int all, Action<float>? progress)
    {
        (_all, _progress) = (all, progress);
        Step();
    }

    internal Task End => _end.Task;

    /// <summary>Counts a finished picture.</summary>
    internal void Step()
    {
        _done++;
        _progress?.Invoke(_all == 0 ? 1 : (float)_done / _all);
        if (_done == _all) _end.SetResult();
    }
}
