namespace Qel.Vo.Configs;

/// <summary>Single values that the game's makers can change without a new version. Without an answer the defaults hold.</summary>
public static class FirebaseConfigs
{
    public const string AudienceId = "audience_id";
    public const string SkipSplashScreen = "skip_splashscreen";

    static readonly Dictionary<string, string> _default = new()
    {
        ["track_single_payment"] = "false",
        ["fb_purchase"] = "true",
        ["fb_events"] = "true",
        ["bundle_value"] = "0",
        ["ingame_rewards"] = "0",
        ["market_optimize"] = "0",
        [SkipSplashScreen] = "false",
        [AudienceId] = "default",
        ["battery_save_mode_enabled"] = "true",
    };

    public static bool IsSkipSplashScreenUser => GetConfig(SkipSplashScreen).BooleanValue;

    public static Task Initialize() => Task.CompletedTask;

    public static void AddDefault(string key, object value) => _default[key] = Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    public static Task ApplyDefault() => Task.CompletedTask;

    public static void ReloadConfigs() { }

    public static bool TryGetConfig(string key, out RemoteValue value)
    {
        var known = _default.TryGetValue(key, out var text);
        value = new(text ?? "");
        return known;
    }

    public static RemoteValue GetConfig(string key)
    {
        if (TryGetConfig(key, out var value)) return value;
        Log.Error($"Value from firebase for key {key} not found");
        throw new KeyNotFoundException(key);
    }
}
