namespace Qel.Vo.Events.Game;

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
