/*
 * Keeps the target tile that was set beforehand, and fails when the limit is reached for its
 * enemy.
 */
namespace Qel.Vo.AI.AnimalBehaviour;

public sealed class AttackMoveSpecificEnemy(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : AttackMove(animal, speed, tileCenterOffset, actionId)
{
    protected override TileData? GetNextTargetTile() =>
        CollectingActionCheck.IsLimitReached(AtTarget<ActorStaticEnemy>(), _dynamicActor) ? null : _dynamicActor.TargetTile;
}
