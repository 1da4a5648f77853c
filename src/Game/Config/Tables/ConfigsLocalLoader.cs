namespace Qel.Vo.Configs;

public static class ConfigsLocalLoader
{
    public static Task<ConfigStageData> LoadLocalConfigs() => Task.FromResult(new ConfigStageData(new(), new()));
}
