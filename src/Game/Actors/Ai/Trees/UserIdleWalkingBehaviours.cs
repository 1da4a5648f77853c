/*
 * Lets the bird wait first and walk afterwards; BaseInputHandler starts this order after a drag or
 * when a tap stops the carrying of an item.
 */
namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>The order to stay for a while where the player has put the bird.</summary>
public sealed class UserIdleWalkingBehaviours : BaseUserActionsContainer
{
    public UserIdleWalkingBehaviours(ActorAnimal actor, AnimalBehaviourStorage storage)
    {
        var numbers = new BehaviourNumbers(storage, BehaviourSequence.UserIdleWalking);
        Wait = new IdleWaiting(actor, numbers.Duration(BehaviourType.IdleWaiting), "UserIdleWalking: IdleWait");
        Walk = new IdleMove(actor, numbers.Speed(BehaviourType.IdleMove), numbers.Offset(BehaviourType.IdleMove), "UserIdleWalking: IdleMove");
        // Wait comes first, so the bird does not leave its new place at once.
        Steps(Wait, Walk);
    }

    public IDynamicActorBehaviour Wait { get; }
    public IDynamicActorBehaviour Walk { get; }
}
