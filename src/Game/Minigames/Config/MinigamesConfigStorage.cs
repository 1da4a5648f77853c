namespace Qel.Vo.Configs;

public sealed class MinigamesConfigStorage : ConfigStorageBase<MinigamesConfigStorage, GeneralConfig>
{
    public override string DefaultConfigFileName => "minigames_general";
    public override string OverrideName => "minigames_general_override";

    public ConfigParam? GetGeneralParam(string param) => default;
}
