namespace Qel.Vo.AI.AnimalBehaviour;

public sealed partial class BuildingMove : IDynamicActorBehaviour;
