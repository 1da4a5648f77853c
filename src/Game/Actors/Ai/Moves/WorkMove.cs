namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>To something that there is work on. The bird stops beside it, where its beak reaches and it can be seen.</summary>
public abstract class WorkMove(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : BaseMove(animal, speed, tileCenterOffset, actionId)
{
    // Beside it, in front, then behind. Slightly in front a bird is drawn over what it works on.
    static readonly float[] _angles = [.3f, 1, -.5f];

    protected override Vector3 EndPoint(Vector3 middle)
    {
        var side = _dynamicActor.TransformPosition.X > middle.X ? 1 : -1;
        foreach (var angle in _angles)
        {
            if (Beside(side, angle) is var near && HasRoom(near)) return near;
            if (Beside(-side, angle) is var far && HasRoom(far)) return far;
        }
        return Beside(side, _angles[0]);

        Vector3 Beside(int side, float angle)
        {
            var (sin, cos) = MathF.SinCos(angle);
            return middle + new Vector3(side * cos, -sin, 0) * _tileCenterOffset;
        }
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
}
