namespace Qel.Vo.Events.Game;

/// <summary>A drop has pushed an actor to another cell.</summary>
public sealed class ShiftActorByDropEvent(Actor actor) : EventBase
{
    public Actor Actor { get; } = actor;
}
