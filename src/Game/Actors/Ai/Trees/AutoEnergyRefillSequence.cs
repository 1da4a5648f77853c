/*
 * Creates the behaviours with which a bird regains its energy; CampTreeBuilder runs Move and then
 * Refill once CurrentEnergy is 0.
 */
namespace Qel.Vo.AI;

using static GlobalEnums;

public sealed class AutoEnergyRefillSequence : BaseAutoBehaviourSequence
{
    public AutoEnergyRefillSequence(ActorAnimal actor, AnimalBehaviourStorage storage)
    {
        // The order SpecificEnergyRefillBehaviours uses the same classes with entries of its own,
        // so tuning AutoEnergyRefill leaves that order as it is.
        var numbers = new BehaviourNumbers(storage, BehaviourSequence.AutoEnergyRefill);
        _behavioursList =
        [
            Wait = new IdleWaiting(actor, numbers.Duration(BehaviourType.IdleWaiting), "AutoEnergyRefill: IdleWait"),
            Move = new RefillMove(actor, numbers.Speed(BehaviourType.RefillMove), numbers.Offset(BehaviourType.RefillMove), "AutoEnergyRefill: RefillMove"),
            Refill = new EnergyRefill(actor, "AutoEnergyRefill: EnergyRefill", numbers.Duration(BehaviourType.EnergyRefill)),
        ];
    }

    public IDynamicActorBehaviour Wait { get; }
    public IDynamicActorBehaviour Move { get; }
    public IDynamicActorBehaviour Refill { get; }
}
