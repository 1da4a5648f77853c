namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>Takes breath after an order that came to nothing.</summary>
public sealed class UserIdleWaitingBehaviours : BaseUserActionsContainer
{
    public UserIdleWaitingBehaviours(ActorAnimal actor, AnimalBehaviourStorage storage) =>
        Steps(Wait = new IdleWaiting(actor, new BehaviourNumbers(storage, BehaviourSequence.UserIdleWaiting).Duration(BehaviourType.IdleWaiting), "UserIdleWaiting: IdleWait"));

    public IDynamicActorBehaviour Wait { get; }
}
