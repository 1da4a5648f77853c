/*
 * Runs Move, Collecting, Drag and Drop as the steps of one order: the base class starts each step
 * after the success of the one before, and raises Stopped on a failure or after Drop.
 */
namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>The order to harvest the thing that the player has chosen.</summary>
public sealed class CollectingFromSpecificTileBehaviours : BaseUserActionsContainer
{
    public CollectingFromSpecificTileBehaviours(ActorAnimal actor, AnimalBehaviourStorage storage)
    {
        var numbers = new BehaviourNumbers(storage, BehaviourSequence.SpecTileCollecting);
        Move = new CollectingMoveSpecificTile(actor, numbers.Offset(BehaviourType.CollectingMove), "Double plant tap: CollectingMoveSpecificTile");
        Collecting = new ItemCollecting(actor, numbers.Duration(BehaviourType.CollectingAnimation), "Double plant tap: ItemCollecting");
        Drop = new ItemDrop(actor, numbers.Speed(BehaviourType.ItemDrop), "Double plant tap: ItemDrop");
        // Created before Drag, which takes it as an argument.
        DropForDragStop = new DragInterruptItemDrop(actor, numbers.Speed(BehaviourType.DropForDragInterrupt), "Double plant tap: DropForDragStop");
        Drag = new DragMove(actor, numbers.Speed(BehaviourType.DragMove), numbers.Offset(BehaviourType.DragMove), DropForDragStop, "Double plant tap: DragMove");
        // DropForDragStop is left out, since as a step it would run in each successful harvest
        // instead of only on an interruption.
        Steps(Move, Collecting, Drag, Drop);
    }

    public IDynamicActorBehaviour Move { get; }
    public IDynamicActorBehaviour Collecting { get; }
    public IDynamicActorBehaviour Drag { get; }
    public IDynamicActorBehaviour Drop { get; }

    /// <summary>Used only when the way to the drop place is interrupted.</summary>
    public IDynamicActorBehaviour DropForDragStop { get; }
}
