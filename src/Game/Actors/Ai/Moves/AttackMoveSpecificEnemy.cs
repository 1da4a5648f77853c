namespace Qel.Vo.AI.AnimalBehaviour;

public sealed class AttackMoveSpecificEnemy(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : AttackMove(animal, speed, tileCenterOffset, actionId)
{
    protected override TileData? GetNextTargetTile() =>
        _dynamicActor.TargetTile is { } tile && Actors.GetStaticActorAt(tile.position) is ActorStaticEnemy enemy && !CollectingActionCheck.IsLimitReached(enemy, _dynamicActor) ? tile : null;
}
