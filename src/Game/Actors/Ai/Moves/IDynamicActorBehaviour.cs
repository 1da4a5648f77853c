namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>One thing that a bird does.</summary>
public partial interface IDynamicActorBehaviour;
