namespace Qel.Vo.AI.AnimalBehaviour;

public sealed partial class RefillMove : IDynamicActorBehaviour;
