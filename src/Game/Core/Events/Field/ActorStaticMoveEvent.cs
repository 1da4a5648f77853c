namespace Qel.Vo.Events.Game;

/// <summary>A thing is carried, or will be pushed, to another cell.</summary>
public sealed class ActorStaticMoveEvent(ActorStatic? movedActor, Cell newPosition) : EventBase
{
    public ActorStatic? MovedActor { get; } = movedActor;
    public Cell NewPosition { get; } = newPosition;
}
