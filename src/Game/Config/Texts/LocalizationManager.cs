namespace Qel.Vo.Configs;

public sealed class LocalizationManager : ConfigStorageBase<LocalizationManager, LocalizationItem>
{
    public static string CurrentSystemLocalization { get; set; } = "";
    public static Language CurrentLanguage { get; private set; } = Language.EN;

    public override string DefaultConfigFileName => "localization";
    public string this[string key] => Translate(key);

    /// <summary>A key without a text shows as itself. Arguments that are keys are translated too.</summary>
    public string Translate(string key, params object[] inputs) => key;

    public bool HaveKey(string key) => default;

    public void ChangeLanguage(Language newLanguage) { }
}
