using System.Text.Json;

namespace Qel.Utils;

/// <summary>Sets which log categories are written. Categories that are not listed are written.</summary>
public sealed class LogSettings
{
    public const string LogSettingsPath = "log_settings";

    static readonly JsonSerializerOptions _json = new() { WriteIndented = true };

    public Dictionary<LogCategory.Category, bool> LogDatabase { get; set; } = [];

    /// <summary>Null when the file is missing or cannot be read.</summary>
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

    /// <summary>Writes the settings to the content folder, where the next start reads them. For developers.</summary>
    public static void Save(LogSettings settings) =>
        File.WriteAllText(Path.Combine(Store.Folder, LogSettingsPath + ".json"), JsonSerializer.Serialize(settings, _json));
}
