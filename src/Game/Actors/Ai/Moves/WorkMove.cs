namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Base of the moves to work. The bird stops beside the thing, where its beak reaches it and the bird is visible.</summary>
public abstract class WorkMove(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : BaseMove(animal, speed, tileCenterOffset, actionId)
{
    // Places to try: beside the thing, in front of it, then behind it. The first is slightly in front, so that the bird is drawn over the thing.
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

    /// <summary>Chooses a random thing among the possible ones. Things that other birds are going to are taken only when there is nothing else.</summary>
    protected TileData? Choose(Predicate<ActorStatic> isPossible)
    {
        var chosen = default(ActorStatic);
        _untried.AddRange(Actors.StaticActors);
        // Tests things in random order until one fits. Most fields have plenty of work, so this ends early.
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

    // Shared by all birds, since only one chooses at a time.
    static readonly List<ActorStatic> _untried = [];
}
