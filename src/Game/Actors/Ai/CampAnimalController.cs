namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>In the camp and on trips, where birds also build.</summary>
public sealed partial class CampAnimalController : BaseAnimalController;
