namespace Qel.Vo.Events.Game;

public sealed class OnEndDragActor(Cell tilePosition, Actor? dragged) : EventBase
{
    public Cell TilePosition { get; } = tilePosition;
    public Actor? Dragged { get; } = dragged;
}
