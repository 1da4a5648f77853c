namespace Qel.Vo.Events.Game;

public sealed class ResourceTapEvent(Actor actor, ResourceType type, int rewardAmount) : EventBase
{
    public Actor Actor { get; } = actor;
    public ResourceType Type { get; } = type;
    public int RewardAmount { get; } = rewardAmount;
}
