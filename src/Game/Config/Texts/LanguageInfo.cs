namespace Qel.Vo.Configs;

/// <summary>A language of the game, and the device languages for which it is the default.</summary>
public sealed class LanguageInfo(Language language, string languageName)
{
    readonly List<string> _languageCodeWithRegion = [];
    string _languageCode = "";

    public Language Language { get; } = language;

    /// <summary>The name of the language in that language.</summary>
    public string LanguageName { get; } = languageName;

    public LanguageInfo AddLanguageCode(string code)
    {
        _languageCode = code;
        return this;
    }

    public LanguageInfo AddLanguageCodeRegion(string code)
    {
        _languageCodeWithRegion.Add(code);
        return this;
    }

    /// <summary>Takes the name of a culture, such as "pt-BR". A language code matches anywhere in it, so Catalan ("ca-ES") selects Spanish.</summary>
    public bool IsCurrentLanguage(string language)
    {
        var name = language.ToLowerInvariant();
        return _languageCode != "" ? name.Contains(_languageCode, StringComparison.Ordinal) : _languageCodeWithRegion.Contains(name);
    }
}
