namespace KRV;

/// <summary>The texts of the terms. They exist in more languages than the game, so they have their own files.</summary>
public static class PrivacyPolicyLocalization
{
    // Languages that only these texts exist in.
    static readonly (string Culture, string File)[] _more = [("ja", "ja"), ("ko", "ko"), ("zh-Hant", "tw"), ("zh-TW", "tw"), ("zh-HK", "tw"), ("zh", "cn")];

    static readonly Dictionary<string, Dictionary<string, string>> _localizations = [];

    public static string TermOfUseTitle => Text("terms_of_use_title");
    public static string TermOfUseUpdatedTitle => Text("terms_of_use_updated_title");
    public static string TermOfUseText => Text("terms_of_use_text");
    public static string TermOfUseGdrpText => Text("terms_of_use_text_gdrp");
    public static string AcceptLabel => Text("accept");
    public static string TermOfUseLabel => Text("terms_of_use_label");
    public static string PrivacyPolicyLabel => Text("privacy_policy_label");
    public static string PrivacyPolicyCaliforniaLabel => Text("privacy_policy_california_label");

    public static string PartnersLabel => Text("partners_label");
    public static string TermsOfUsePage => Text("terms_of_use_page");
    public static string PrivacyPolicyPage => Text("privacy_policy_page");
    public static string PartnersPage => Text("partners_page");
    public static string PrivacySettingsPage => Text("privacy_settings_page");
    public static string CountingLabel => Text("counting_label");

    // These texts follow the language of the game. When that is English, a system language from the list above is used instead.
    static string CurrentLang => LocalizationManager.CurrentLanguage == Language.EN && Array.Find(_more, row => LocalizationManager.CurrentSystemLocalization.StartsWith(row.Culture, StringComparison.OrdinalIgnoreCase)).File is { } file
        ? file : TextFiles.NameOf(LocalizationManager.CurrentLanguage);

    static string Text(string key)
    {
        var language = CurrentLang;
        if (!_localizations.TryGetValue(language, out var texts)) _localizations[language] = texts = TextFiles.Consent(language);
        return texts.GetValueOrDefault(key, key);
    }
}
