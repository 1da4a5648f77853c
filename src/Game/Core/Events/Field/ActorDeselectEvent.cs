namespace Qel.Events;

public sealed class ActorDeselectEvent(Actor actor) : EventBase
{
    public Actor Actor { get; } = actor;
}
