namespace Qel.Vo.Configs;

/// <summary>One table of the game: a single instance a class, made on first use, read-only between two loads.</summary>
public abstract class ConfigStorageBase<T, TD> : IConfigStorage where T : ConfigStorageBase<T, TD>, new()
{
    public static T Instance => field ??= new();

    /// <summary>All rows in the order of the file; none before the first load.</summary>
    public TD[] Data { get; set; } = [];

    public virtual string DefaultConfigFileName => "";

    /// <summary>The remote value that may name another file to read instead.</summary>
    public virtual string OverrideName => "";

    public virtual void Configurate(ConfigFilesLoadingLocator locator) =>
        locator.AddConfigFile(DefaultConfigFileName, new(DefaultConfigFileName, OverrideName));

    public virtual void LoadConfigData(ConfigFilesLoadingLocator locator) => Data = locator.GetParsedData<TD>(DefaultConfigFileName);
}
