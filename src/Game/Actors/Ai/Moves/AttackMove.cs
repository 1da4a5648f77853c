namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Moves to an enemy that stands on a tile.</summary>
public class AttackMove(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : WorkMove(animal, speed, tileCenterOffset, actionId)
{
    protected override TileData? GetNextTargetTile() =>
        Choose(actor => actor is ActorStaticEnemy && Ground.IsActorOnAliveTile(actor) && !CollectingActionCheck.IsLimitReached(actor, null));
}
