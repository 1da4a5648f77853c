namespace Qel.Vo.Configs;

public sealed class UserBonusConfigStorage : ConfigStorageBase<UserBonusConfigStorage, UserBonusConfig>
{
    public override string DefaultConfigFileName => "user_bonus";
    public override string OverrideName => "user_bonus_override";

    public override IEnumerable<string> Faults() =>
        from drop in DropConfigStorage.Instance.Data
        where drop.Event_type == GlobalEnums.EventType.user_bonus && GetBonus(drop.Object_id) is not { Lifetime: > 0 }
        select $"drop {drop.Drop_ID} gives a bonus that lasts no time";

    public UserBonusConfig? GetBonus(int bonusId) => Array.Find(Data, bonus => bonus.ID == bonusId);

    public UserBonusConfig? GetBonusByDropId(int dropId) => GetBonus(
        (DropConfigStorage.Instance.GetDropByType(dropId, GlobalEnums.EventType.user_bonus) ?? throw new KeyNotFoundException($"Drop {dropId} gives no bonus")).Object_id);
}
