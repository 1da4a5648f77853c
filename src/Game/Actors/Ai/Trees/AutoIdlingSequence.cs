/*
 * Creates a walk and the pause after it, which the tree builders run as Move, then Wait.
 */
namespace Qel.Vo.AI;

using static GlobalEnums;

public sealed class AutoIdlingSequence : BaseAutoBehaviourSequence
{
    /// <summary>
    /// Each call makes behaviours of its own, so CampTreeBuilder can use two sequences in separate
    /// branches of one tree.
    /// </summary>
    public AutoIdlingSequence(ActorAnimal actor, AnimalBehaviourStorage storage)
    {
        var numbers = new BehaviourNumbers(storage, BehaviourSequence.AutoIdling);
        _behavioursList =
        [
            Move = new IdleMove(actor, numbers.Speed(BehaviourType.IdleMove), numbers.Offset(BehaviourType.IdleMove), "Auto: IdleMove"),
            Wait = new IdleWaiting(actor, numbers.Duration(BehaviourType.IdleWaiting), "Auto: IdleWait"),
        ];
    }

    public IDynamicActorBehaviour Move { get; }
    public IDynamicActorBehaviour Wait { get; }
}
