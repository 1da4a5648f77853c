namespace Qel.Vo.Configs;

/// <summary>A table of named settings. A downloaded setting must have the same type as the built-in one.</summary>
public abstract class SettingsStorage<T> : ConfigStorageBase<T, GeneralConfig> where T : SettingsStorage<T>, new()
{
    ConfigParams _configParams = new(), _builtIn = new();

    public override void LoadConfigData(ConfigFilesLoadingLocator locator)
    {
        base.LoadConfigData(locator);
        var settings = new ConfigParams([.. Data.Select(row => (row.ParamName, row.ParamValue))]);
        if (locator.GetConfigFile(DefaultConfigFileName, false)!.IsBuiltIn) _builtIn = settings;
        else if (settings.All.FirstOrDefault(param => _builtIn.GetParam(param.Key)?.IsSameKind(param.Value) == false) is { Key: { } key, Value: var value })
            throw new FormatException($"The table {DefaultConfigFileName} has no sound value for {key}: '{value.StringValue}'");
        Apply(settings);
    }

    public ConfigParam? GetGeneralParam(string param) => _configParams.GetParam(param);

    protected virtual void Apply(ConfigParams settings) => _configParams = settings;
}
