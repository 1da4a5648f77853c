namespace Qel.Vo.Configs;

/// <summary>The settings of the minigames, such as prices and free turns.</summary>
public sealed class MinigamesConfigStorage : SettingsStorage<MinigamesConfigStorage>
{
    public override string DefaultConfigFileName => "minigames_general";
    public override string OverrideName => "minigames_general_override";
}
