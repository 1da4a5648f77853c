using System.Text.Json;

namespace Qel.Utils;

/// <summary>Which categories are written; one that is not named is.</summary>
public sealed class LogSettings
{
    public const string LogSettingsPath = "log_settings";

    static readonly JsonSerializerOptions _json = new() { WriteIndented = true };

    public Dictionary<LogCategory.Category, bool> LogDatabase { get; set; } = [];

    /// <summary>Nothing when there is no such file, or none that can be read.</summary>
    public static LogSettings? Load()
    {
        if (Store.Find<string>(LogSettingsPath) is not { } text) return null;
        try { return JsonSerializer.Deserialize<LogSettings>(text); }
        catch (JsonException e)
        {
            Log.Warning($"{LogSettingsPath}.json is not used, so all categories are written: {e.Message}");
            return null;
        }
    }

    /// <summary>For the game's makers: into the content folder, where the next start finds it.</summary>
    public static void Save(LogSettings settings) =>
        File.WriteAllText(Path.Combine(Store.Folder, LogSettingsPath + ".json"), JsonSerializer.Serialize(settings, _json));
}
