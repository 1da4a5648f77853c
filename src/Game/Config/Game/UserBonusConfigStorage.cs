namespace Qel.Vo.Configs;

public sealed class UserBonusConfigStorage : ConfigStorageBase<UserBonusConfigStorage, UserBonusConfig>
{
    public override string DefaultConfigFileName => "user_bonus";
    public override string OverrideName => "user_bonus_override";

    public UserBonusConfig? GetBonus(int bonusId) => Array.Find(Data, bonus => bonus.ID == bonusId);

    public UserBonusConfig? GetBonusByDropId(int dropId) => GetBonus(
        (DropConfigStorage.Instance.GetDropByType(dropId, GlobalEnums.EventType.user_bonus) ?? throw new KeyNotFoundException($"Drop {dropId} gives no bonus")).Object_id);
}
