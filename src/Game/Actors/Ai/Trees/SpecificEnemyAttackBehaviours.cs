namespace Qel.Vo.AI;

public sealed partial class SpecificEnemyAttackBehaviours(ActorAnimal actor, AnimalBehaviourStorage storage) : BaseUserActionsContainer(actor, storage);
