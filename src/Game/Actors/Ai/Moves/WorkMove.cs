namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>To something that there is work on. The bird stops beside it, where its beak reaches and it can be seen.</summary>
public abstract class WorkMove(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : BaseMove(animal, speed, tileCenterOffset, actionId)
{
    // Beside it, in front, then behind. Slightly in front a bird is drawn over what it works on.
    static readonly float[] _angles = [.3f, 1, -.5f];

    protected override Vector3 EndPoint(Vector3 middle)
    {
        var side = _dynamicActor.TransformPosition.X > middle.X ? 1 : -1;
        var (best, least) = (middle, float.PositiveInfinity);
        foreach (var angle in _angles)
            foreach (var way in (ReadOnlySpan<int>)[side, -side])
            {
                if (least == 0) return best;
                var place = Beside(way, angle);
                var hiding = HiddenBy(place);
                if (hiding < least) (best, least) = (place, hiding);
            }
        return best;

        Vector3 Beside(int side, float angle)
        {
            var (sin, cos) = MathF.SinCos(angle);
            return middle + new Vector3(side * cos, -sin, 0) * _tileCenterOffset;
        }
    }

    /// <summary>One of the things on which it could work, all equally likely. What others are on their way to is left to them, if there is anything else.</summary>
    protected TileData? Choose(Predicate<ActorStatic> isPossible)
    {
        var chosen = default(ActorStatic);
        _untried.AddRange(Actors.StaticActors);
        // Most fields have plenty to do, so that few need to be looked at.
        for (var left = _untried.Count; left > 0; left--)
        {
            var next = Chance.Whole(0, left);
            var actor = _untried[next];
            _untried[next] = _untried[left - 1];
            if (!isPossible(actor)) continue;
            chosen ??= actor;
            if (_dynamicActor._animalFieldMap?.IsTileBusy(actor.TilePosition) == true) continue;
            chosen = actor;
            break;
        }
        _untried.Clear();
        return chosen == null ? null : Ground.GetTileData(chosen.TilePosition);
    }

    // Birds choose one after the other.
    static readonly List<ActorStatic> _untried = [];
}
