namespace Qel.Vo.Configs;

public static class ConfigsHelper
{
    public const string RootConfigPath = "Configs";
    public const string VersionsFile = "versions";

    public static ConfigFileLoaderBase LocalLoader { get; } = new LocalConfigFileLoader(RootConfigPath);

    /// <summary>Of the tables that hold now.</summary>
    public static ConfigVersionMeta CurrentConfigVersionMeta { get; set; }

    public static void SaveConfig(string configName, string json) { }

    public static List<IConfigStorage> GetAllConfigStorages() => [];
}
