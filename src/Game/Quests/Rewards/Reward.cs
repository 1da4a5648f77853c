namespace Qel.Vo;

public sealed class Reward
{
    public Enum? RewardItem;
    public int Reward_Value;
    public GlobalEnums.RewardCondition Reward_condition;
    public int DropID;

    public bool IsStatic => RewardItem is ActorStaticType;
}
