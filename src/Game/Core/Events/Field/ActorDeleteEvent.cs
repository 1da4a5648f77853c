namespace Qel.Vo.Events.Game;

public sealed class ActorDeleteEvent(Actor actor) : EventBase
{
    public Actor Actor { get; } = actor;
}
