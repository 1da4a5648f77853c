namespace Qel.Vo.Events.Game;

/// <summary>A dragged thing has reached another cell, or a drop is about to push a thing to one.</summary>
public sealed class ActorStaticMoveEvent(ActorStatic? movedActor, Cell newPosition) : EventBase
{
    public ActorStatic? MovedActor { get; } = movedActor;
    public Cell NewPosition { get; } = newPosition;
}
