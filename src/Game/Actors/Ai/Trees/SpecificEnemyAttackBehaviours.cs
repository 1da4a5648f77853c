namespace Qel.Vo.AI;

public sealed partial class SpecificEnemyAttackBehaviours : BaseUserActionsContainer;
