namespace Qel.Vo.Events.Game;

/// <summary>A drop pushes an actor to another cell. Raised before the move and again after it.</summary>
public sealed class ShiftActorByDropEvent(Actor actor) : EventBase
{
    public Actor Actor { get; } = actor;
}
