namespace Qel.Vo.Events.Game;

public sealed class MayMergeActorEvent(DropAction mergeAction, Actor? draggedActor) : EventBase
{
    public DropAction MergeAction { get; } = mergeAction;
    /// <summary>Nobody in a chain.</summary>
    public Actor? DraggedActor { get; } = draggedActor;
}
