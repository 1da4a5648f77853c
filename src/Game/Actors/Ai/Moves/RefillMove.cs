namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>To the house where it has rested soonest.</summary>
public sealed class RefillMove(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : WorkMove(animal, speed, tileCenterOffset, actionId)
{
    protected override TileData? GetNextTargetTile()
    {
        var (soonest, least) = (default(ActorBirdhouse), float.PositiveInfinity);
        foreach (var actor in Actors.StaticActors)
        {
            if (actor is not ActorBirdhouse house || !Ground.IsLandAlive(house)) continue;
            var seconds = house.GetExpectedHealDuration();
            if (soonest == null || seconds < least) (soonest, least) = (house, seconds);
        }
        return soonest == null ? null : Ground.GetTileData(soonest.TilePosition);
    }
}
