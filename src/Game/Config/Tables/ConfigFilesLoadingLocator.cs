namespace Qel.Vo.Configs;

/// <summary>The files of one load.</summary>
public sealed class ConfigFilesLoadingLocator
{
    public void AddConfigFile(string id, ConfigFileMeta meta) { }

    public ConfigFileMeta? GetConfigFile(string id, bool includeOverrides) => default;

    public IEnumerable<ConfigFileMeta> GetConfigMetas(bool includeOverrides) => [];

    public List<Task> LoadConfigJson() => [];

    public T[] GetParsedData<T>(string id) => [];

    public void ApplyParsedConfigs(List<IConfigStorage>? storages) { }
}
