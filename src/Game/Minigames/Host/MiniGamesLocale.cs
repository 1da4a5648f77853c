using Qel.Vo;

/// <summary>The minigames' own texts, in the language of now.</summary>
public static class MiniGamesLocale
{
    static Dictionary<string, string> _texts = [];
    static Language _language = Language.Undefined;

    public static string? Find(string id)
    {
        if (_language != LocalizationManager.CurrentLanguage) Load(LocalizationManager.CurrentLanguage);
        return _texts.GetValueOrDefault(id);
    }

    // What a language lacks is shown in English.
    static void Load(Language language)
    {
        (_language, _texts) = (language, TextFiles.Minigames(Language.EN));
        foreach (var (id, text) in TextFiles.Minigames(language)) _texts[id] = text;
    }
}
