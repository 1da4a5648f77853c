namespace Qel.Vo.AI;

/// <summary>How an order ended, and with which of its behaviours.</summary>
public sealed record BehaviourStateChangeData(BaseUserActionsContainer Container, IDynamicActorBehaviour Behaviour, NodeStates State);
