namespace Qel.Vo.Data;

/// <summary>Counts the days of play, and creates the ids of field objects.</summary>
[Serializable]
public sealed class StatisticsModel : IPlayerModel
{
    public int ExitFromGameTime;
    public int ExitFromCampTime;
    int _lastDayPlaytime;
    int _playDay;
    int _playDayUtc;
    int _lastDayPlaytimeUtc;
    int _firstPlayTimestamp;
    int _firstPlayDayMidnight;
    int _timeOffsetTimestamp;
    ulong _lastObjectId = 1;
    bool _isRateApp;
    ActorsOpenedDatabase? _actosDatabase;
    string? _curAudience;
    int _idfaValue;
    int _appOpenCount;
    List<string> _deviceIdentifiers = [];
    int _marketOptimizeValue;
    public bool IsDayUpdated { get; set; }

    /// <summary>While a reward for a long absence is pending, saves must not reset the time of the last exit.</summary>
    [field: NonSerialized] public bool IsAbsenceKept { get; set; }

    /// <summary>When the reward for a long absence was given.</summary>
    [field: NonSerialized] public int WelcomeTimestamp { get; set; }

    public int PlayDay => _playDay;
    public int PlayDayUtc => _playDayUtc;
    public int FirstPlayTimestamp => _firstPlayTimestamp;
    public int FirstPlayDayMidnight => _firstPlayDayMidnight;
    public bool IsRateApp { get => _isRateApp; set => _isRateApp = value; }
    public ActorsOpenedDatabase ActosDatabase => _actosDatabase ??= new();
    public string? CurAudience { get => _curAudience; set => _curAudience = value; }
    public int IdfaValue { get => _idfaValue; set => _idfaValue = value; }
    public int AppOpenCount => _appOpenCount;
    public int UserDevicesCount => _deviceIdentifiers.Count;
    public int RealDaysCount => (TimeController.Timestamp - _firstPlayDayMidnight) / TimeController.Day;
    public int TimeToNextDay => _lastDayPlaytime + TimeController.Day - TimeController.Timestamp;

    public void Init(bool isNewCreatedObject)
    {
        if (_firstPlayTimestamp == 0) _firstPlayTimestamp = TimeController.Timestamp;
        TimeController.TimeZoneOffset = _timeOffsetTimestamp;
        if (_firstPlayDayMidnight == 0) BeginCalendar();
        ActosDatabase.Init();
        TryUpdateDay();
        this.On<TimeTickEvent>(_ => TryUpdateDay());
        this.On<FirebaseConfigsUpdateEvent>(_ => UpdateRemoteValues());
        UpdateRemoteValues();
        _appOpenCount++;
        TrySaveDevice();
    }

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    /// <summary>Counts the days on which the game ran. A long absence counts as one day.</summary>
    public void TryUpdateDay()
    {
        var now = TimeController.Timestamp;
        // When the clock was set back, count from the new date, or no day would pass until the old date returns.
        if (_lastDayPlaytimeUtc > now) _lastDayPlaytimeUtc = Midnight(now);
        if (_lastDayPlaytime > now) _lastDayPlaytime = LocalMidnight(now);
        if (now - _lastDayPlaytimeUtc > TimeController.Day)
        {
            _playDayUtc++;
            _lastDayPlaytimeUtc = Midnight(now);
        }
        if (TimeToNextDay > 0) return;
        IsDayUpdated = true;
        Log.Info("Update day");
        _playDay++;
        _lastDayPlaytime = LocalMidnight(now);
        EventLocator.Invoke(new DayUpdateEvent());
    }

    /// <summary>Never returns 0, which marks a record without an id.</summary>
    public ulong GenerateNextIngameId()
    {
        if (_lastObjectId == ulong.MaxValue) _lastObjectId = 1;
        return _lastObjectId++;
    }

    public void UpdateAudienceValue()
    {
        Log.Info($"Prev user audience {_curAudience}");
        string audience;
        try { audience = FirebaseConfigs.GetConfig(FirebaseConfigs.AudienceId).StringValue; }
        catch (Exception ex)
        {
            Log.Error(ex);
            return;
        }
        if (audience == _curAudience) return;
        AnalyticManager.InvokeOrPull(new AnalyticFirebaseAudienceChangeEvent(_curAudience, audience));
        _curAudience = audience;
    }

    public void UpdateMarketOptimizeValue()
    {
        int value;
        try { value = (int)FirebaseConfigs.GetConfig("market_optimize").LongValue; }
        catch (Exception ex)
        {
            Log.Error(ex);
            return;
        }
        if (value == _marketOptimizeValue || !PlayerProfile.Instance.AnalyticModel.TryCahceSingleTimeEvent("market_optimize")) return;
        _marketOptimizeValue = value;
        AnalyticManager.InvokeOrPull(new AnalyticMarketingOptimizeEvent(value));
    }

    public void TrySaveDevice()
    {
        var device = ApplicationWrapper.DeviceIdentifier;
        if (device == "n/a") Log.Error("Cant get device identifier");
        else if (!_deviceIdentifiers.Contains(device)) _deviceIdentifiers.Add(device);
    }

    // The time zone of the first start is kept, so that travelling neither adds nor removes a day.
    void BeginCalendar()
    {
        _timeOffsetTimestamp = (int)TimeZoneInfo.Local.GetUtcOffset(Clock.Real.GetUtcNow()).TotalSeconds;
        TimeController.TimeZoneOffset = _timeOffsetTimestamp;
        _lastDayPlaytime -= _timeOffsetTimestamp;
        _firstPlayDayMidnight = _lastDayPlaytimeUtc = Midnight(_firstPlayTimestamp);
    }

    void UpdateRemoteValues()
    {
        UpdateAudienceValue();
        UpdateMarketOptimizeValue();
    }

    int LocalMidnight(int timestamp) => Midnight(timestamp + _timeOffsetTimestamp) - _timeOffsetTimestamp;

    static int Midnight(int timestamp) => timestamp / TimeController.Day * TimeController.Day;

    public void CheatIncrementDay() => _playDay++;
}
