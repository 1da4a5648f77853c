namespace Qel.Vo.Data;

/// <summary>The player's calendar, and the counter that gives every field object its id.</summary>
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
    public int RealDaysCount => default;
    public int TimeToNextDay => default;

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }

    public void TryUpdateDay() { }

    public ulong GenerateNextIngameId() => _lastObjectId++;

    public void UpdateAudienceValue() { }

    public void UpdateMarketOptimizeValue() { }

    public void TrySaveDevice() { }

    public void CheatIncrementDay() => _playDay++;
}
