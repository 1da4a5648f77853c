namespace Qel.Vo.Configs;

/// <summary>What the minigames cost and how often they are free.</summary>
public sealed class MinigamesConfigStorage : SettingsStorage<MinigamesConfigStorage>
{
    public override string DefaultConfigFileName => "minigames_general";
    public override string OverrideName => "minigames_general_override";
}
