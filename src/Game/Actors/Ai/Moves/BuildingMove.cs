/*
 * Picks a random site on living land whose limit is not reached, and ends as failed when there is
 * none.
 */
namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Moves to a construction site.</summary>
public class BuildingMove(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : WorkMove(animal, speed, tileCenterOffset, actionId)
{
    protected override TileData? GetNextTargetTile() =>
        Choose(actor => actor is ActorConstruction && Ground.IsLandAlive(actor) && !CollectingActionCheck.IsLimitReached(actor, null));
}
