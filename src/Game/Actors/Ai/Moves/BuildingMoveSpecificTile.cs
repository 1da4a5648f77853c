namespace Qel.Vo.AI.AnimalBehaviour;

public sealed class BuildingMoveSpecificTile(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : BuildingMove(animal, speed, tileCenterOffset, actionId)
{
    protected override TileData? GetNextTargetTile() =>
        _dynamicActor.TargetTile is { } tile && Actors.GetStaticActorAt(tile.position) is ActorConstruction site && !CollectingActionCheck.IsLimitReached(site, _dynamicActor) ? tile : null;
}
