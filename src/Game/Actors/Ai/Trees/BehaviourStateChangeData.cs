namespace Qel.Vo.AI;

/// <summary>The result of an order, with the behaviour that ended it.</summary>
public sealed record BehaviourStateChangeData(BaseUserActionsContainer Container, IDynamicActorBehaviour Behaviour, NodeStates State);
