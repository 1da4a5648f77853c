namespace Qel.Vo.Events.Game;

public sealed class MayMergeActorEvent(DropAction mergeAction, Actor? draggedActor) : EventBase
{
    public DropAction MergeAction { get; } = mergeAction;
    /// <summary>Null when an earlier merge caused this one, without the player's hand.</summary>
    public Actor? DraggedActor { get; } = draggedActor;
}
