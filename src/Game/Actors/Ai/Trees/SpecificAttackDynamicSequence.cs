namespace Qel.Vo.AI;

public sealed partial class SpecificAttackDynamicSequence(ActorAnimal actor, AnimalBehaviourStorage storage) : BaseUserActionsContainer(actor, storage);
