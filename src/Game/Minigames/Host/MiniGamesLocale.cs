using Qel.Vo;

/// <summary>The minigames' own texts.</summary>
public static class MiniGamesLocale
{
    static Dictionary<string, string> _texts = [];

    public static string? Find(string id) => _texts.GetValueOrDefault(id);

    /// <summary>What a language lacks is shown in English.</summary>
    public static void Load(Language language)
    {
        _texts = TextFiles.Minigames(Language.EN);
        if (language == Language.EN) return;
        try
        {
            foreach (var (id, text) in TextFiles.Minigames(language)) _texts[id] = text;
        }
        catch (Exception e) when (e is IOException or ArgumentException)
        {
            Log.Error($"#ERROR:Some problems with {language} localization.");
        }
    }
}
