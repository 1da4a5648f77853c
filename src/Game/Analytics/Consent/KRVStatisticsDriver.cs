namespace KRV;

/// <summary>Counts the time of play for the statistics, and saves them when the game may end.</summary>
public sealed class KRVStatisticsDriver : Component, IFrame
{
    double _rest;

    public void OnFrame()
    {
        _rest += Clock.RealDelta * 1000;
        Statistics.Update((long)_rest);
        _rest -= (long)_rest;
    }

    protected override void OnCreated() => App.Paused += OnPaused;

    protected override void OnDestroyed()
    {
        App.Paused -= OnPaused;
        Statistics.Save();
    }

    static void OnPaused(bool isPaused)
    {
        if (isPaused) Statistics.Save();
    }
}
