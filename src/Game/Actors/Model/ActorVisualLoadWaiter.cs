namespace Qel.Vo;

/// <summary>Counts the pictures that are still loading, so that a level can wait for them.</summary>
public sealed class ActorVisualLoadWaiter
{
    public const int FallbackSeconds = 20;

    bool _isLoaded;
    int _loadingCount;

    public static void Log(string s) => Engine.Log.Info($"[ActorVisualLoadWaiter] {s}");

    public void StartLoading()
    {
        if (!_isLoaded) _loadingCount++;
    }

    public void FinishLoading()
    {
        if (!_isLoaded) _loadingCount = Math.Max(0, _loadingCount - 1);
    }

    /// <summary>Waits for all pictures, but at most FallbackSeconds, so that a missing one does not block the level.</summary>
    public async Task WaitForFinishLoading()
    {
        await Wait.Until(() => _loadingCount == 0, FallbackSeconds);
        _isLoaded = true;
        if (_loadingCount > 0) Engine.Log.Error(new TimeoutException($"Actor visual load more than fallback time {FallbackSeconds}"));
    }
}
