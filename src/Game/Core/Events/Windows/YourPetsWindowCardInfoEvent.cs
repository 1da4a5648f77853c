namespace Qel.Vo.Events;

public sealed class YourPetsWindowCardInfoEvent(Enum actorType) : EventBase
{
    public Enum ActorType { get; } = actorType;
}
