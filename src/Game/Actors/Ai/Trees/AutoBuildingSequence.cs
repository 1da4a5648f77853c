/*
 * Creates the pair of behaviours with which a bird builds on its own, for CampTreeBuilder to run
 * as Move, then Building.
 */
namespace Qel.Vo.AI;

using static GlobalEnums;

public sealed class AutoBuildingSequence : BaseAutoBehaviourSequence
{
    public AutoBuildingSequence(ActorAnimal actor, AnimalBehaviourStorage storage)
    {
        var numbers = new BehaviourNumbers(storage, BehaviourSequence.AutoBuilding);
        // The tree takes the behaviours from the properties; this list lets Reset and Dispose of
        // the base class reach them.
        _behavioursList =
        [
            Move = new BuildingMove(actor, numbers.Speed(BehaviourType.BuildingMove), numbers.Offset(BehaviourType.BuildingMove), "AutoBuilding: BuildingMove"),
            Building = new BuildingConstruction(actor, numbers.Amplitude(BehaviourType.BuildingConstruction), "AutoBuilding: BuildingConstruction"),
        ];
    }

    public IDynamicActorBehaviour Move { get; }
    public IDynamicActorBehaviour Building { get; }
}
