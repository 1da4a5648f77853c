namespace Qel.Vo.AI;

public sealed partial class SpecificAttackDynamicSequence : BaseUserActionsContainer;
