namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>To something that there is work on. The bird stops beside it, where its beak reaches and it can be seen.</summary>
public abstract class WorkMove(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : BaseMove(animal, speed, tileCenterOffset, actionId)
{
    // Slightly in front, so that it is drawn over what it works on.
    const float Forward = .3f;

    protected override Vector3 EndPoint(Vector3 middle)
    {
        var side = _dynamicActor.TransformPosition.X > middle.X ? 1 : -1;
        if (IsTaken(middle, side) && !IsTaken(middle, -side)) side = -side;
        var (sin, cos) = MathF.SinCos(Forward);
        return middle + new Vector3(side * cos, -sin, 0) * _tileCenterOffset;
    }

    /// <summary>One of the things on which it could work, all equally likely. What others are on their way to is left to them, if there is anything else.</summary>
    protected TileData? Choose(Predicate<ActorStatic> isPossible)
    {
        foreach (var actor in Actors.StaticActors) if (isPossible(actor)) _candidates.Add(actor);
        if (_candidates.Exists(IsUnclaimed)) _candidates.RemoveAll(actor => !IsUnclaimed(actor));
        var chosen = _candidates.Count > 0 ? Chance.Of(_candidates) : null;
        _candidates.Clear();
        return chosen == null ? null : Ground.GetTileData(chosen.TilePosition);
    }

    // Birds choose one after the other.
    static readonly List<ActorStatic> _candidates = [];

    bool IsUnclaimed(ActorStatic actor) => _dynamicActor._animalFieldMap?.IsTileBusy(actor.TilePosition) != true;

    bool IsTaken(Vector3 middle, int side)
    {
        foreach (var actor in Actors.DynamicActors)
            if (actor is ActorAnimal other && other != _dynamicActor && other.TargetTile == _nextTargetTile && (other.TransformPosition.X > middle.X ? 1 : -1) == side) return true;
        return false;
    }
}
