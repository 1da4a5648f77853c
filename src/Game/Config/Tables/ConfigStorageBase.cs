namespace Qel.Vo.Configs;

/// <summary>
/// One table of the game. Each subclass has a single instance, created on first use. Its rows change only during a load. A downloaded table may be newer
/// or older than the program, or wrong: rows that only a newer version knows are left out, settings that an older table lacks keep their built-in value
/// (<see cref="SettingsStorage{T}"/>), and with <see cref="Faults"/> no table of the download is used.
/// </summary>
public abstract class ConfigStorageBase<T, TD> : IConfigStorage where T : ConfigStorageBase<T, TD>, new()
{
    public static T Instance => field ??= new();

    /// <summary>All rows in the order of the file; empty before the first load.</summary>
    public TD[] Data { get; set; } = [];

    public virtual string DefaultConfigFileName => "";

    /// <summary>The key of the remote value that can name a replacement file.</summary>
    public virtual string OverrideName => "";

    public virtual void Configurate(ConfigFilesLoadingLocator locator) =>
        locator.AddConfigFile(DefaultConfigFileName, new(DefaultConfigFileName, OverrideName));

    public virtual void LoadConfigData(ConfigFilesLoadingLocator locator) => Data = locator.GetParsedData<TD>(DefaultConfigFileName);

    public virtual IEnumerable<string> Faults() => [];

    /// <summary>Leaves out the rows that this version cannot use.</summary>
    protected void Keep(Predicate<TD> isUsable) => Data = ConfigFileMeta.Keep(DefaultConfigFileName, Data, isUsable);
}
