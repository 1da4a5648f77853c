namespace Qel.Vo.Configs;

/// <summary>A language that the player can choose, and the device languages that it serves.</summary>
public sealed class LanguageInfo(Language language, string languageName)
{
    readonly List<string> _languageCodeWithRegion = [];
    string _languageCode = "";

    public Language Language { get; } = language;

    /// <summary>As its speakers write it.</summary>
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

    /// <summary>Takes the name of a culture, such as "pt-BR". A code may stand anywhere in it: Catalans of "ca-ES" read Spanish.</summary>
    public bool IsCurrentLanguage(string language)
    {
        var name = language.ToLowerInvariant();
        return _languageCode != "" ? name.Contains(_languageCode, StringComparison.Ordinal) : _languageCodeWithRegion.Contains(name);
    }
}
