namespace Qel.Vo.AI;

public sealed partial class CollectingFromSpecificTileBehaviours(ActorAnimal actor, AnimalBehaviourStorage storage) : BaseUserActionsContainer(actor, storage);
