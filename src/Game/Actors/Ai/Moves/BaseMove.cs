namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Base of the moves to a tile. Derived classes choose the tile.</summary>
public abstract class BaseMove(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : BaseDynamicActorBehaviour(animal, actionId)
{
    // The space that a bird needs. Vertical distances count more, since the field is seen at an angle.
    const float Room = .9f, Depth = 1.6f;

    // The area that a cloud hides. It is larger than the cloud's own tile.
    const float CloudWidth = 2.1f, CloudHeight = 1.5f, BirdMiddle = .2f;

    protected readonly float _tileCenterOffset = tileCenterOffset;
    protected TileData? _nextTargetTile;

    /// <summary>In world units per second.</summary>
    public float Speed { get; set; } = speed;

    protected ActorsLayer Actors => _dynamicActor.ActorsLayer;
    protected GroundLayer Ground => _dynamicActor.GroundLayer;
    protected Cell OwnCell => _dynamicActor.TilePosition;

    public override void Stop()
    {
        Gait.Arrive();
        base.Stop();
    }

    protected abstract TileData? GetNextTargetTile();

    protected override void Execute()
    {
        _nextTargetTile = null;
        _dynamicActor.TargetTile = _nextTargetTile = GetNextTargetTile();
        if (_nextTargetTile == null) Stop();
        else GoTo(EndPoint(_dynamicActor.TileToWorldPos(_nextTargetTile.position)));
    }

    protected override void OnCompleted()
    {
        Gait.Arrive();
        base.OnCompleted();
    }

    /// <summary>The point where the bird stops: before the middle of the tile, on the side from which it comes.</summary>
    protected virtual Vector3 EndPoint(Vector3 middle) => middle - (middle - _dynamicActor.TransformPosition).Direction() * _tileCenterOffset;

    /// <summary>How much a bird at this place would be hidden by clouds and other birds; 0 means fully visible.</summary>
    protected float HiddenBy(Vector3 place)
    {
        var (cell, hiding) = (_dynamicActor.CellConverter.WorldToCell(place), 0f);
        for (var x = -1; x <= 1; x++)
            for (var y = -1; y <= 1; y++)
            {
                if (Ground.GetTileData(cell + new Cell(x, y)) is not { IsUnderClouds: true } tile) continue;
                var way = _dynamicActor.TileToWorldPos(tile.position) - place;
                hiding += Math.Max(0, 1 - MathF.Abs(way.X) / CloudWidth) * Math.Max(0, 1 - MathF.Abs(way.Y - BirdMiddle) / CloudHeight);
            }
        foreach (var other in BaseAnimalController.Instance?.AnimalAiList ?? [])
        {
            var way = other.Actor.Gait.Goal - place;
            if (other != AnimalAi && way.X * way.X + way.Y * way.Y * Depth * Depth < Room * Room) hiding++;
        }
        return hiding;
    }

    protected virtual void GoTo(Vector3 end) => CurrentAction = Gait.GoTo(end, Speed).Call(OnCompleted).Id(_actionId);
}
