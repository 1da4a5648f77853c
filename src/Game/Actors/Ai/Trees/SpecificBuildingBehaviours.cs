/*
 * Carries out the player's order to build: the bird goes to the site and, once Move has succeeded,
 * constructs.
 */
namespace Qel.Vo.AI;

using static GlobalEnums;

public sealed class SpecificBuildingBehaviours : BaseUserActionsContainer
{
    public SpecificBuildingBehaviours(ActorAnimal actor, AnimalBehaviourStorage storage)
    {
        // SpecificBuilding has its own entries in the table, so these numbers can differ from
        // those of AutoBuildingSequence.
        var numbers = new BehaviourNumbers(storage, BehaviourSequence.SpecificBuilding);
        Move = new BuildingMoveSpecificTile(actor, numbers.Speed(BehaviourType.BuildingMove), numbers.Offset(BehaviourType.BuildingMove), "SpecificBuilding: BuildingMove");
        Building = new BuildingConstruction(actor, numbers.Amplitude(BehaviourType.BuildingConstruction), "SpecificBuilding: BuildingConstruction");
        Steps(Move, Building);
    }

    public IDynamicActorBehaviour Move { get; }
    public IDynamicActorBehaviour Building { get; }
}
