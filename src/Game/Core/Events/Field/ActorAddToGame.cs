namespace Qel.Vo.Events;

public sealed class ActorAddToGame(Actor actor) : EventBase
{
    public Actor Actor { get; } = actor;
}
