/*
 * Info, Warning and Error each ask IsLogDisabled first, then pass the text to Log with its
 * category in front, as in "[Saving] done". All share one settings object, which holds defaults
 * until Init loads others.
 */
namespace Qel.Utils;

/// <summary>Writes log lines for developers, in categories that can be switched off.</summary>
public static class LogCategory
{
    public enum Category { DragAndDropBuffer, Profiling, Saving, PlaygroundLayer, Analytic, AI, TimeDebugger, EventBus, InputProcess, SaveManager }

    static LogSettings _logSettings = new();

    /// <summary>
    /// Keeps the current settings when Load returns null.
    /// </summary>
    public static void Init() => _logSettings = LogSettings.Load() ?? _logSettings;

    public static void Info(object? o, Category category)
    {
        if (!IsLogDisabled(category)) Log.Info(GetLogMessage(o, category));
    }

    public static void Warning(object? o, Category category)
    {
        if (!IsLogDisabled(category)) Log.Warning(GetLogMessage(o, category));
    }

    public static void Error(object? o, Category category)
    {
        if (!IsLogDisabled(category)) Log.Error(GetLogMessage(o, category));
    }

    /// <summary>
    /// Production turns off all categories, errors included, whatever the settings say. Elsewhere
    /// only a category listed as false is off.
    /// </summary>
    public static bool IsLogDisabled(Category category) =>
        ApplicationWrapper.CurEnvironment == ApplicationWrapper.Environmennt.Production || !_logSettings.LogDatabase.GetValueOrDefault(category, true);

    public static string GetLogMessage(object? o, Category category) => $"[{category}] {o}";
}
