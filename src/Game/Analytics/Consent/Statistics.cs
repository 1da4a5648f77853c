using System.Text.Json.Serialization;

namespace KRV;

/// <summary>Counts actions of the player, and reports named milestones: single events, and counts that reach a number.</summary>
public static class Statistics
{
    const string Buy = "buy_", Playtime = "playtime";

    static readonly Dictionary<string, EventDataInfo> _events = [];
    static readonly Dictionary<string, List<int>> _eventAccumLevels = [];
    static State _state = new();
    static bool _isFirebaseInitialized, _isAdjustInitialized, _wasInitialized;

    public static string RevenueAdjustToken { get; private set; } = "";
    public static IReadOnlyList<string> SentEvents => _state.SentEvents;
    public static IReadOnlyDictionary<string, int> AccumData => _state.AccumData;
    public static int PlaytimeMinute => (int)(_state.PlaytimeMs / 60_000);

    static string FilePath => Path.Combine(ApplicationWrapper.DataPath, "krelvo_statistics.txt");

    public static void SetFirebaseInitialized() => _isFirebaseInitialized = true;

    public static void SetAdjustInitialized() => _isAdjustInitialized = true;

    public static void SetRevenueAdjustToken(string token) => RevenueAdjustToken = token;

    public static bool CheckFirebase(string id) => IsReady(_isFirebaseInitialized, "Firebase", id);

    public static bool CheckAdjust(string id) => IsReady(_isAdjustInitialized, "Adjust", id);

    /// <summary>Registers a milestone. The name of one that belongs to a count ends in the number to reach: merge10.</summary>
    public static void AddEventData(string id, bool accum, string adjustToken)
    {
        if (_wasInitialized) Log.Error("[KRV STATISTICS]: Add event before initialization only!");
        else if (!_events.TryAdd(id, new(accum, adjustToken))) Log.Error($"[KRV STATISTICS]: Event with ID already exists: {id}");
    }

    public static void Initialize()
    {
        if (_wasInitialized)
        {
            Log.Error("[KRV STATISTICS]: Already initialized");
            return;
        }
        if (_events.Count == 0) Log.Error("[KRV STATISTICS]: Events not found, use AddEventData to add events before initialization");
        foreach (var id in _events.Where(pair => pair.Value.Accumulated).Select(pair => pair.Key))
        {
            var name = string.Concat(id.Where(letter => !char.IsDigit(letter) && letter != '-'));
            if (!int.TryParse(id[name.Length..], CultureInfo.InvariantCulture, out var level) || level < 1) continue;
            if (!_eventAccumLevels.TryGetValue(name, out var levels)) _eventAccumLevels[name] = levels = [];
            levels.Add(level);
        }
        (_state, _wasInitialized) = (WholeFile.ReadJson<State>(FilePath) ?? new(), true);
        OpenScene.Place(new KRVStatisticsDriver { Object = { Name = "[KRV STATISTICS]", Survives = true } });
    }

    /// <summary>Reports an event. With isUniq, only the first time.</summary>
    public static void Event(string id, bool isUniq)
    {
        if (!_events.ContainsKey(id)) Log.Error($"[KRV STATISTICS]: Event does not registered: {id}");
        if (!isUniq || CheckAndSave(id)) SendAdjustEvent(id);
    }

    public static void Event(string id, string paramter, bool isUniq) => Event((id + paramter).Replace('.', '_'), isUniq);

    public static void BuyEvent(string parameter) => Event(Buy, parameter, isUniq: false);

    /// <summary>Adds to a count, and reports each milestone that it reaches.</summary>
    public static void EventAcc(string id, int addCount, bool showError)
    {
        if (!_eventAccumLevels.TryGetValue(id, out var levels))
        {
            if (showError) Log.Error($"[KRV STATISTICS]: EventAcc id not found: {id}");
            return;
        }
        var previous = _state.AccumData.GetValueOrDefault(id);
        _state.AccumData[id] = previous + addCount;
        foreach (var level in levels)
            if (previous < level && level <= previous + addCount) Event($"{id}{level}", isUniq: true);
    }

    public static void Save()
    {
        if (_wasInitialized) WholeFile.WriteJson(FilePath, _state);
    }

    internal static void Reset()
    {
        _events.Clear();
        _eventAccumLevels.Clear();
        (_state, _wasInitialized) = (new(), false);
    }

    /// <summary>Adds the time of a frame.</summary>
    internal static void Update(long milliseconds)
    {
        var before = PlaytimeMinute;
        _state.PlaytimeMs += milliseconds;
        if (PlaytimeMinute != before && $"{Playtime}{PlaytimeMinute}" is var id && _events.ContainsKey(id)) Event(id, isUniq: true);
    }

    static bool CheckAndSave(string id)
    {
        if (_state.SentEvents.Contains(id)) return false;
        _state.SentEvents.Add(id);
        Save();
        return true;
    }

    // AnalyticAdjustModule sends the events. This only logs a warning when the service is not started.
    static void SendAdjustEvent(string id)
    {
        if (_events.GetValueOrDefault(id) is { AdjustToken: not "" }) CheckAdjust(id);
    }

    static bool IsReady(bool isInitialized, string service, string id)
    {
        if (!isInitialized) Log.Warning($"[KRV STATISTICS]: {service} not initialized: {id}");
        return isInitialized;
    }

    sealed record EventDataInfo(bool Accumulated, string AdjustToken);

    sealed class State
    {
        [JsonPropertyName("sent_events"), JsonRequired] public List<string> SentEvents { get; set; } = [];
        [JsonPropertyName("accum_data"), JsonRequired] public Dictionary<string, int> AccumData { get; set; } = [];
        [JsonPropertyName("playtime_ms"), JsonRequired] public long PlaytimeMs { get; set; }
    }
}
