namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>In a level birds never tire.</summary>
public sealed class LevelAnimalController : BaseAnimalController
{
    protected override void Split(ActorStatic? thing) => SplitAnimalsForCollecting(thing, checkForEnergy: false);
}
