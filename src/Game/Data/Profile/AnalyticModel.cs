namespace Qel.Vo.Data;

[Serializable]
public sealed class AnalyticModel : IPlayerModel
{
    int _sessionCount;
    long _playedMilliseconds;
    long _playedOfllineMilliseconds;
    long _campMilliseconds;
    List<AnalyticSessionManager.PlaytimeLevelEventData> _playtimeLevelEvent = [];
    List<string>? _sendedEvents;

    public int SessionCount { get => _sessionCount; set => _sessionCount = value; }
    public long PlayedMilliseconds { get => _playedMilliseconds; set => _playedMilliseconds = value; }
    public long PlayedOfflineMilliseconds { get => _playedOfllineMilliseconds; set => _playedOfllineMilliseconds = value; }
    public long CampMilliseconds { get => _campMilliseconds; set => _campMilliseconds = value; }
    public List<AnalyticSessionManager.PlaytimeLevelEventData> PlaytimeLevelEvent { get => _playtimeLevelEvent; set => _playtimeLevelEvent = value; }

    public void Init(bool isNewCreatedObject) => _sessionCount = Math.Max(_sessionCount, 1);

    public void Dispose() { }

    /// <summary>True only on the first call with this event in a profile's lifetime.</summary>
    public bool TryCahceSingleTimeEvent(string eventName)
    {
        if (IsEventRaised(eventName)) return false;
        _sendedEvents!.Add(eventName);
        return true;
    }

    public bool IsEventRaised(string eventName) => (_sendedEvents ??= []).Contains(eventName);
}
