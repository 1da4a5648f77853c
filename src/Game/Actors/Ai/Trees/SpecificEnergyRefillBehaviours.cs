namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>The order to go into a house, for birds over the limit of the field.</summary>
public sealed class SpecificEnergyRefillBehaviours : BaseUserActionsContainer
{
    public SpecificEnergyRefillBehaviours(ActorAnimal actor, AnimalBehaviourStorage storage)
    {
        var numbers = new BehaviourNumbers(storage, BehaviourSequence.SpecificEnergyRefill);
        Move = new RefillMove(actor, numbers.Speed(BehaviourType.RefillMove), numbers.Offset(BehaviourType.RefillMove), "SpecificEnergyRefill: RefillMove");
        Refill = new EnergyRefill(actor, "SpecificEnergyRefill: EnergyRefill", numbers.Duration(BehaviourType.EnergyRefill));
        Steps(Move, Refill);
    }

    public IDynamicActorBehaviour Move { get; }
    public IDynamicActorBehaviour Refill { get; }
}
