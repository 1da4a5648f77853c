namespace Qel.Vo.Events.Game
{
    public sealed class OnBeginDragActor(Actor targetActor) : EventBase
    {
        public Actor TargetActor { get; } = targetActor;
    }

    public sealed class OnDragActor : EventBase
    {
        public Cell PotentialPos { get; set; }
        public Actor Dragged { get; set; } = null!;
        public bool IsOnGameField { get; set; }

        public OnDragActor SetValues(Cell potentialPos, Actor dragged, bool isOnGameField)
        {
            (PotentialPos, Dragged, IsOnGameField) = (potentialPos, dragged, isOnGameField);
            return this;
        }
    }

    public sealed class OnEndDragActor(Cell tilePosition, Actor? dragged) : EventBase
    {
        public Cell TilePosition { get; } = tilePosition;
        public Actor? Dragged { get; } = dragged;
    }

    /// <summary>A dragged thing has reached another cell, or a drop is about to push a thing to one.</summary>
    public sealed class ActorStaticMoveEvent(ActorStatic? movedActor, Cell newPosition) : EventBase
    {
        public ActorStatic? MovedActor { get; } = movedActor;
        public Cell NewPosition { get; } = newPosition;
    }

    /// <summary>A drop pushes an actor to another cell. Raised before the move and again after it.</summary>
    public sealed class ShiftActorByDropEvent(Actor actor) : EventBase
    {
        public Actor Actor { get; } = actor;
    }
}

namespace Qel.Vo.Events
{
    /// <summary>Cancels the current touch on the field. A dragged object returns to its place.</summary>
    public sealed class InputCancelEvent : EventBase;
}

namespace Qel.Vo
{
    public sealed class DropProcessEndEvent : EventBase;
}
