namespace Qel.Vo.UI;

public sealed class RewardsInfoWindowArgs(Enum actorType, string name) : IWindowArgs
{
    public Enum ActorType { get; } = actorType;
    public string Name { get; } = name;
}
