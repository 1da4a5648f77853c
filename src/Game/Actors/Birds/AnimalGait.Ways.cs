namespace Qel.Vo;

// The ways on which a bird moves. Walking or flying, it arrives in the time that follows from the speed.
partial class AnimalGait
{
    // Seconds for speeding up and for slowing down.
    const float Ramp = .22f;

    // LongestClimb: a bird flies when things cover more of its way than this. LongestWalk: it also flies over longer distances.
    const float LongestClimb = 1.2f, LongestWalk = 7;
    const float ShortestStroll = 1, LongestStroll = 2.4f;

    Vector3 _goal;
    bool _isOnItsWay;

    /// <summary>The end of the current way, or the bird's own position.</summary>
    internal Vector3 Goal => _isOnItsWay ? _goal : _bird.TransformPosition;

    internal Sequence GoTo(Vector3 end, float speed)
    {
        var (start, way) = (_bird.TransformPosition, new Sequence(_bird));
        var seconds = Vector3.Distance(start, end) / speed;
        GetReady(way, end);
        if (!IsFlightNeeded(start, end)) return way.Append(Walk(end, seconds));
        return way.Call(() => _isFlying = true).Append(_bird.MoveToWorld(Flat(end), seconds).Ease(Ease.InOutSine)).Call(() => _isFlying = false);
    }

    /// <summary>Moves to a place like GoTo, but pauses now and then to look around or peck.</summary>
    internal Sequence StrollTo(Vector3 end, float speed)
    {
        var start = _bird.TransformPosition;
        var length = Vector3.Distance(start, end);
        if (length <= LongestStroll || IsFlightNeeded(start, end)) return GoTo(end, speed);
        var way = new Sequence(_bird);
        GetReady(way, end);
        for (var gone = 0f; gone < length;)
        {
            var step = length - gone <= LongestStroll ? length - gone : Chance.Between(ShortestStroll, LongestStroll);
            gone += step;
            way.Append(Walk(Vector3.Lerp(start, end, gone / length), step / speed));
            if (gone < length) Pause(way);
        }
        return way;
    }

    /// <summary>Ends the current way, so that a flying bird lands.</summary>
    internal void Arrive() => _isFlying = _isOnItsWay = false;

    void GetReady(Sequence way, Vector3 end)
    {
        (_isOnItsWay, _goal) = (true, end);
        var isTurning = end.X > _bird.TransformPosition.X == _bird.AnimalVisual!.IsLookingLeft;
        _bird.AnimalVisual.SetLook(end.X <= _bird.TransformPosition.X);
        if (_pose != Pose.Standing) return;
        var clip = isTurning ? "hop" : "ready";
        way.Call(() => Play(clip)).Wait(_puppet.Length(clip));
    }

    void Pause(Sequence way)
    {
        var whim = Whims.Next();
        way.Wait(.1f).Call(() => Play(whim)).Wait(_puppet.Length(whim));
    }

    Tween Walk(Vector3 end, float seconds) => _bird.MoveToWorld(Flat(end), seconds).Ease(Steady(Math.Min(Ramp / Math.Max(seconds, Ramp), .5f)));

    // NaN keeps the current depth.
    static Vector3 Flat(Vector3 place) => place with { Z = float.NaN };

    /// <summary>Speeds up, keeps a constant speed and slows down. A usual easing curve never has a constant speed, so the steps would be uneven.</summary>
    static Func<float, float> Steady(float ramp) => share =>
        share < ramp ? share * share / (2 * ramp * (1 - ramp))
        : share > 1 - ramp ? 1 - (1 - share) * (1 - share) / (2 * ramp * (1 - ramp))
        : (share - ramp / 2) / (1 - ramp);

    bool IsFlightNeeded(Vector3 start, Vector3 end)
    {
        var length = Vector3.Distance(start, end);
        if (length > LongestWalk) return true;
        var (first, last, steps, taken) = (_bird.CellConverter.WorldToCell(start), _bird.CellConverter.WorldToCell(end), (int)(length * 2), 0);
        for (var i = 1; i < steps; i++)
        {
            var cell = _bird.CellConverter.WorldToCell(Vector3.Lerp(start, end, (float)i / steps));
            if (cell != first && cell != last && _bird.ActorsLayer.GetStaticActorAt(cell).IsAlive()) taken++;
        }
        return taken / 2f >= LongestClimb;
    }
}
