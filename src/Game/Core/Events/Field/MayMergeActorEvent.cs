namespace Qel.Vo.Events.Game;

public sealed class MayMergeActorEvent(DropAction mergeAction, Actor draggedActor) : EventBase
{
    public DropAction MergeAction { get; } = mergeAction;
    public Actor DraggedActor { get; } = draggedActor;
}
