namespace Qel.Vo;

/// <summary>An analytics event. Its parameters are read from the current state of the game when a service asks for them.</summary>
public class AnalyticEventBase(string eventName, AnalyticModule target = AnalyticModule.All) : EventBase
{
    static int _eventIndex;

    public string EventName { get; protected set; } = eventName;
    public AnalyticModule EventTargetModule { get; protected init; } = target;

    /// <summary>Sent even before the player's profile is loaded.</summary>
    public bool IsForce { get; init; }

    public override void Invoke()
    {
        AnalyticManager.Instance?.OnAnalyticEvent(this);
        base.Invoke();
    }

    public virtual Dictionary<string, object> GetParams()
    {
        var (told, saves, profile) = (new Dictionary<string, object>(), RemoteSaveManager.Instance, PlayerProfile.Instance);
        if (saves?.UserId is { Length: > 0 } player) told["save_id"] = player;
        AddMinutes("playtime", AnalyticSessionManager.PlaytimeMinute);
        AddMinutes("playtime_offline", AnalyticSessionManager.PlaytimeMinuteOffline);
        AddMinutes("camp_playtime", AnalyticSessionManager.CampMinute);
        if (profile?.AnalyticModel is { } counts) told["session"] = counts.SessionCount;
        if (profile?.StatisticsModel is { } calendar)
            (told["day_num"], told["game_day_num"], told["device_count"]) = (calendar.RealDaysCount, calendar.PlayDayUtc, calendar.UserDevicesCount);
        if (saves != null) told["revision"] = saves.SaveRevision;
        told["index"] = _eventIndex++;
        if (saves?.RemoteSaveData is { } save) told["save_size_kb"] = save.SizeKb;
        return told;

        void AddMinutes(string key, float minutes)
        {
            if (minutes != 0) told[key] = minutes;
        }
    }

    /// <summary>Removes parameters that a service must not get.</summary>
    public virtual void TrimParams(Dictionary<string, object> parameters, AnalyticModule module) { }
}
