namespace Qel.Vo;

/// <summary>Counts the time of play and the sessions.</summary>
public sealed class AnalyticSessionManager : Component, IFrame
{
    const long NewSessionDelay = 900_000, Minute = 60_000;
    const int SpentMinutes = 240, SpentDollars = 9;

    // Ads and offers check whether these events were sent.
    static readonly Dictionary<int, string> _playTimeEvents = new() { [60] = "playtime60", [240] = "playtime240" };

    static AnalyticSessionManager? _instance;

    double _rest;
    int _lastPlaytimeMinute, _playtimeFactor = 1;

    public static long PlaytimeSeconds => Played / 1000;
    public static float PlaytimeMinute => GetMinuteF(Played);
    public static float PlaytimeMinuteOffline => GetMinuteF(Counts?.PlayedOfflineMilliseconds ?? 0);
    public static float CampMinute => GetMinuteF(Counts?.CampMilliseconds ?? 0);

    static AnalyticModel? Counts => PlayerProfile.Instance?.AnalyticModel;
    static long Played => Counts?.PlayedMilliseconds ?? 0;

    public static float GetMinuteF(long milliseconds) => (float)milliseconds / Minute;

    /// <summary>Starts counting.</summary>
    public static void Configurate()
    {
        if (!_instance.IsAlive()) OpenScene.Place(_instance = new() { Object = { Name = nameof(AnalyticSessionManager), Survives = true } });
        Load();
        TryUpdateSession(TimeManager.Instance?.ApplicationPausePassedTimestamp ?? 0);
    }

    /// <summary>Called after a change of the player, since minutes are now counted from his own time of play.</summary>
    public static void Load() => _instance?._lastPlaytimeMinute = 0;

    public void OnFrame()
    {
        if (!PlayerProfile.IsConfigurated) return;
        _rest += Clock.RealDelta * 1000;
        var passed = (long)_rest;
        _rest -= passed;
        Count(Counts!, passed, passed * _playtimeFactor);
        var minutes = (int)(Played / Minute);
        if (minutes == _lastPlaytimeMinute) return;
        _lastPlaytimeMinute = minutes;
        Tell(minutes);
    }

    protected override void OnCreated()
    {
        this.On<ApplicationResumeEvent>(e => TryUpdateSession(e.PassedTimestamp));
        foreach (var factor in (int[])[1, 1000])
            CheatsWindow.AddButton($"Playtime x{factor}", () => _playtimeFactor = factor, scene: ActiveScene.None);
    }

    static void TryUpdateSession(long passed)
    {
        if (passed >= NewSessionDelay && Counts is { } counts) counts.SessionCount++;
    }

    static void Count(AnalyticModel counts, long passed, long played)
    {
        counts.PlayedMilliseconds += played;
        if (RemoteSaveManager.Instance is not { IsOnline: true }) counts.PlayedOfflineMilliseconds += passed;
        if (GameLevelManager.IsCamp()) counts.CampMilliseconds += played;
        else if (GameLevelManager.GetCurrentIngameActivityItem() is { } trip) trip.Playtime += played;
    }

    static void Tell(int minutes)
    {
        new AnalyticHeartbeatEvent().Invoke();
        if (_playTimeEvents.TryGetValue(minutes, out var marker) && AnalyticManager.TryInvokeOnce(marker))
        {
            FirebaseConfigs.ReloadConfigs();
            Save();
        }
        if (minutes == SpentMinutes && PlayerProfile.Instance.ShopModel.PurchasedDollars > SpentDollars && AnalyticManager.TryInvokeOnce("spent240min_10usd")) Save();
        new AnalyticSessionEvent(minutes).Invoke();
    }

    static void Save() => Scene.First<SaveListenerBase>()?.StartSaveProcess(true).Forget();

    [Serializable]
    public sealed class PlaytimeLevelEventData
    {
        public float Time;
        public int LevelId;
    }
}
