namespace Qel.Vo.Events;

public sealed class ActorGerminateEvent(ActorStaticType transformedActor) : EventBase
{
    public ActorStaticType TransformedActor { get; } = transformedActor;
}
