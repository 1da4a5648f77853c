namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>The controller for levels, where birds never get tired.</summary>
public sealed class LevelAnimalController : BaseAnimalController
{
    protected override void Split(ActorStatic? thing) => SplitAnimalsForCollecting(thing, checkForEnergy: false);
}
