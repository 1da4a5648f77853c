namespace Qel.Vo.Configs;

/// <summary>Values that can be changed on a server without a new version of the game. When the service has no value, the default applies.</summary>
public static class FirebaseConfigs
{
    public const string AudienceId = "audience_id";
    public const string SkipSplashScreen = "skip_splashscreen";

    const float LongestWait = 5;

    static readonly Dictionary<string, object> _default = new()
    {
        ["track_single_payment"] = false,
        ["fb_purchase"] = true,
        ["fb_events"] = true,
        ["bundle_value"] = 0,
        ["ingame_rewards"] = 0,
        ["market_optimize"] = 0,
        [SkipSplashScreen] = false,
        [AudienceId] = "default",
        ["battery_save_mode_enabled"] = true,
    };

    static bool _isInitialized, _isFetching, _skipActivate;

    public static bool IsSkipSplashScreenUser => GetConfig(SkipSplashScreen).BooleanValue;

    /// <summary>Fetches the values from the service. The start of the game waits a few seconds for them at most.</summary>
    public static async Task Initialize()
    {
        (_isInitialized, _skipActivate) = (false, false);
        try
        {
            await ApplyDefault();
            var fetch = FetchingTask(false);
            for (var left = LongestWait; _isFetching; left -= Clock.Delta)
            {
                if (left <= 0)
                {
                    Log.Info($"FirebaseRemoteConfigs Fetch more than {LongestWait} will be skipped for this session");
                    _skipActivate = true;
                    break;
                }
                await Wait.Frame;
            }
            ReportFailure(fetch);
        }
        catch (Exception e) { Log.Error($"Firebase remote configs initialization error\n{e}"); }
        finally { _isInitialized = true; }
    }

    /// <summary>The next call of <see cref="ApplyDefault"/> passes the value to the service.</summary>
    public static void AddDefault(string key, object value) => _default[key] = value;

    /// <summary>Passes the defaults to the service on a worker thread, as a copy, because loading tables can change them meanwhile.</summary>
    public static Task ApplyDefault()
    {
        if (IRemoteConfiguration.Service is not { } service) return Task.CompletedTask;
        var defaults = _default.ToDictionary(pair => pair.Key, pair => TextOf(pair.Value));
        return Task.Run(() => service.SetDefaults(defaults));
    }

    /// <summary>Fetches the values again and applies them as soon as they arrive.</summary>
    public static void ReloadConfigs()
    {
        Log.Info("Reload firebase configs");
        if (_isInitialized && !_isFetching) ReportFailure(FetchingTask(true));
    }

    public static async Task FetchingTask(bool isUpdate)
    {
        if (IRemoteConfiguration.Service is not { } service) return;
        _isFetching = true;
        try { await service.Fetch(); }
        finally { _isFetching = false; }
        if (!isUpdate && _skipActivate) return;

        Log.Info("Firebase fetch done");
        if (!await service.FetchAndActivate()) return;
        Log.Info("Fetched keys activated");
        foreach (var key in service.Keys)
        {
            var text = service.Find(key) ?? "";
            Log.Info($"Key: {key}, Value: {text}");
            if (!IsSound(key, text)) Log.Error($"The remote value '{text}' of {key} is of the wrong kind, so {TextOf(_default[key])} holds");
        }
        new FirebaseConfigsUpdateEvent().Invoke();
    }

    public static bool TryGetConfig(string key, out RemoteValue value)
    {
        var text = IRemoteConfiguration.Service?.Find(key);
        if ((text == null || !IsSound(key, text)) && _default.TryGetValue(key, out var own)) text = TextOf(own);
        value = new(text ?? "");
        return text != null;
    }

    public static RemoteValue GetConfig(string key)
    {
        if (TryGetConfig(key, out var value)) return value;
        Log.Error($"Value from firebase for key {key} not found");
        throw new KeyNotFoundException($"Neither the remote configuration nor the game has a value for {key}");
    }

    // A remote value must have the type of its default, because the code that reads the key expects that type.
    static bool IsSound(string key, string text)
    {
        var value = new RemoteValue(text);
        try
        {
            switch (_default.GetValueOrDefault(key))
            {
                case bool: _ = value.BooleanValue; break;
                case int: _ = value.LongValue; break;
                case float: return double.IsFinite(value.DoubleValue);
            }
            return true;
        }
        catch (Exception e) when (e is FormatException or OverflowException) { return false; }
    }

    static string TextOf(object value) => value is bool isOn ? isOn ? "true" : "false" : Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    static async void ReportFailure(Task fetch)
    {
        try { await fetch; }
        catch (Exception e) { Log.Warning($"The remote configuration did not answer, so its values stay as they are: {e.Message}"); }
    }
}
