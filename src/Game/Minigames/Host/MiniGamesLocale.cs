using Qel.Vo;

/// <summary>The texts of the minigames in the current language.</summary>
public static class MiniGamesLocale
{
    static Dictionary<string, string> _texts = [];
    static Language _language = Language.Undefined;

    public static string? Find(string id)
    {
        if (_language != LocalizationManager.CurrentLanguage) Load(LocalizationManager.CurrentLanguage);
        return _texts.GetValueOrDefault(id);
    }

    // Texts that a language lacks are shown in English.
    static void Load(Language language)
    {
        (_language, _texts) = (language, TextFiles.Minigames(Language.EN));
        foreach (var (id, text) in TextFiles.Minigames(language)) _texts[id] = text;
    }
}
