namespace Qel.Vo.UI;

public sealed class OnTapDynamic(ActorDynamic actor) : EventBase
{
    public ActorDynamic Actor { get; } = actor;
}
