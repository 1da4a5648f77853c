namespace Qel.Vo.AI;

public sealed partial class SpecificBuildingBehaviours(ActorAnimal actor, AnimalBehaviourStorage storage) : BaseUserActionsContainer(actor, storage);
