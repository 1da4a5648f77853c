namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>To the house where it has rested soonest.</summary>
public sealed class RefillMove(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : WorkMove(animal, speed, tileCenterOffset, actionId)
{
    protected override TileData? GetNextTargetTile() => ActorBirdhouse.Soonest(Actors)?.CurrentTileData;
}
