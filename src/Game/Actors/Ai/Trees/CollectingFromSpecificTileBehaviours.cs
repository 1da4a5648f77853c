namespace Qel.Vo.AI;

public sealed partial class CollectingFromSpecificTileBehaviours : BaseUserActionsContainer;
