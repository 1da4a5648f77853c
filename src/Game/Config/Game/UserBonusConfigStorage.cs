namespace Qel.Vo.Configs;

public sealed class UserBonusConfigStorage : ConfigStorageBase<UserBonusConfigStorage, UserBonusConfig>
{
    public override string DefaultConfigFileName => "user_bonus";
    public override string OverrideName => "user_bonus_override";

    public UserBonusConfig? GetBonus(int bonusId) => default;

    public UserBonusConfig? GetBonusByDropId(int dropId) => default;
}
