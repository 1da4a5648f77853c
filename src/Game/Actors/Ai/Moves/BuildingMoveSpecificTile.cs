/*
 * Keeps the target tile that was set beforehand, and fails when the limit is reached for its
 * construction site.
 */
namespace Qel.Vo.AI.AnimalBehaviour;

public sealed class BuildingMoveSpecificTile(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : BuildingMove(animal, speed, tileCenterOffset, actionId)
{
    protected override TileData? GetNextTargetTile() =>
        CollectingActionCheck.IsLimitReached(AtTarget<ActorConstruction>(), _dynamicActor) ? null : _dynamicActor.TargetTile;
}
