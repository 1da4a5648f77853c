namespace KRV;

/// <summary>The words of the terms, in the language of the device. They stand apart from the game's own.</summary>
public static class PrivacyPolicyLocalization
{
    static Dictionary<string, string>? _texts;

    public static string TermOfUseTitle => Text("terms_of_use_title");
    public static string TermOfUseUpdatedTitle => Text("terms_of_use_updated_title");
    public static string TermOfUseText => Text("terms_of_use_text");
    public static string TermOfUseGdrpText => Text("terms_of_use_text_gdrp");
    public static string AcceptLabel => Text("accept");

    static string Text(string key) => (_texts ??= TextFiles.Consent(LocalizationManager.GetSystemLanguage())).GetValueOrDefault(key, key);
}
