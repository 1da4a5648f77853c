namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>The order to wait for a moment after another order has failed.</summary>
public sealed class UserIdleWaitingBehaviours : BaseUserActionsContainer
{
    public UserIdleWaitingBehaviours(ActorAnimal actor, AnimalBehaviourStorage storage) =>
        Steps(Wait = new IdleWaiting(actor, new BehaviourNumbers(storage, BehaviourSequence.UserIdleWaiting).Duration(BehaviourType.IdleWaiting), "UserIdleWaiting: IdleWait"));

    public IDynamicActorBehaviour Wait { get; }
}
