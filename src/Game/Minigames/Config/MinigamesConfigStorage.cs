namespace Qel.Vo.Configs;

/// <summary>What the minigames cost and how often they are free.</summary>
public sealed class MinigamesConfigStorage : ConfigStorageBase<MinigamesConfigStorage, GeneralConfig>
{
    ConfigParams _configParams = new();

    public override string DefaultConfigFileName => "minigames_general";
    public override string OverrideName => "minigames_general_override";

    public override void LoadConfigData(ConfigFilesLoadingLocator locator)
    {
        base.LoadConfigData(locator);
        _configParams = new([.. Data.Select(row => (row.ParamName, row.ParamValue))]);
    }

    public ConfigParam? GetGeneralParam(string param) => _configParams.GetParam(param);
}
