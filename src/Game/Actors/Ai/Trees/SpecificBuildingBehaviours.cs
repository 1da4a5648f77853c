namespace Qel.Vo.AI;

public sealed partial class SpecificBuildingBehaviours : BaseUserActionsContainer;
