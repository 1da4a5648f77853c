namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>How an order ended, and with what.</summary>
public readonly record struct BehaviourStateChangeData(BaseUserActionsContainer Container, IDynamicActorBehaviour Behaviour, NodeStates State);
