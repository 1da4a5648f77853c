/*
 * Creates the behaviours with which a bird harvests on its own; both tree builders run them as
 * Move, Collecting, Drag and Drop, while DropForDragStop is handed to DragMove instead of getting
 * a place in the branch.
 */
namespace Qel.Vo.AI;

using static GlobalEnums;

public sealed class AutoCollectingSequence : BaseAutoBehaviourSequence
{
    public AutoCollectingSequence(ActorAnimal actor, AnimalBehaviourStorage storage)
    {
        var numbers = new BehaviourNumbers(storage, BehaviourSequence.AutoCollecting);
        // The elements are created from top to bottom, so DropForDragStop has to stand above Drag;
        // below it, DragMove would receive null.
        _behavioursList =
        [
            Move = new CollectingMove(actor, numbers.Offset(BehaviourType.CollectingMove), "Auto: CollectingMove"),
            Collecting = new ItemCollecting(actor, numbers.Duration(BehaviourType.CollectingAnimation), "Auto: Collecting"),
            Drop = new ItemDrop(actor, numbers.Speed(BehaviourType.ItemDrop), "Auto: Drop"),
            DropForDragStop = new DragInterruptItemDrop(actor, numbers.Speed(BehaviourType.DropForDragInterrupt), "Auto: DropForDragStop"),
            Drag = new DragMove(actor, numbers.Speed(BehaviourType.DragMove), numbers.Offset(BehaviourType.DragMove), DropForDragStop, "Auto: DragMove"),
        ];
    }

    public IDynamicActorBehaviour Move { get; }
    public IDynamicActorBehaviour Collecting { get; }
    public IDynamicActorBehaviour Drag { get; }
    public IDynamicActorBehaviour Drop { get; }
    public IDynamicActorBehaviour DropForDragStop { get; }
}
