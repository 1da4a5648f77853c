namespace Qel.Vo;

/// <summary>Named texts stored for this machine. They share one file, which is rewritten with each change.</summary>
public static class Preferences
{
    static string FilePath => Path.Combine(ApplicationWrapper.DataPath, "preferences.json");

    /// <summary>Null when the name has no text.</summary>
    public static string? Get(string name)
    {
        try { return Read().GetValueOrDefault(name); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(new RethrowException(e, $"The preferences cannot be read now: {e.Message}"));
            return null;
        }
    }

    public static void Set(string name, string text) => Change(name, text);

    public static void Remove(string name) => Change(name, null);

    static void Change(string name, string? text)
    {
        try
        {
            var texts = Read();
            if (texts.GetValueOrDefault(name) == text) return;
            if (text == null) texts.Remove(name); else texts[name] = text;
            WholeFile.WriteJson(FilePath, texts);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(new RethrowException(e, $"The preferences are not saved: {e.Message}"));
        }
    }

    static Dictionary<string, string> Read() => WholeFile.ReadJson<Dictionary<string, string>>(FilePath) ?? [];
}
