namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class RewardPool : IGroupConfig, IComparable<RewardPool>
{
    public int Pool_ID;
    public ActorStaticType Static;
    public ActorDynamicType Dynamic;
    public int Price;
    public bool IsChallenge;
    public int user_group;

    public int ChestDropId { get; set; }

    public Enum ActorType => Static != 0 ? Static : Dynamic;
    public bool IsStatic => Static != 0;
    public bool IsRewardable => true;
    public int UserGroup => user_group;
    public int ItemId => Pool_ID;

    public int CompareTo(RewardPool? other) => other == null ? 1 : Price.CompareTo(other.Price);

    public void SetChestDrop(LevelSettingsConfig levelSettings) => (ChestDropId, Static) = (levelSettings.Chest_drop, levelSettings.chest_visual);
}
