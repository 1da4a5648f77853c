namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Moves to the house where the bird will be rested soonest.</summary>
public sealed class RefillMove(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : WorkMove(animal, speed, tileCenterOffset, actionId)
{
    protected override TileData? GetNextTargetTile() => ActorBirdhouse.Soonest(Actors)?.CurrentTileData;
}
