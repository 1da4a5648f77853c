namespace Qel.Vo;

/// <summary>Delays tiles that heal together, so that the green spreads from one tile to the next.</summary>
sealed class HealWave
{
    const float Step = .1f;

    Cell _first;
    double _since = double.NegativeInfinity, _end;

    /// <summary>Seconds until the last tile may turn green.</summary>
    internal float Rest => (float)Math.Max(0, _end - Clock.Seconds);

    /// <summary>Seconds until this tile may turn green.</summary>
    internal float DelayOf(Cell cell)
    {
        var passed = Clock.Seconds - _since;
        if (passed > Step) (_first, _since, passed) = (cell, Clock.Seconds, 0);
        var way = cell - _first;
        var delay = Math.Max(0, Step * MathF.Sqrt(way.X * way.X + way.Y * way.Y) - (float)passed);
        _end = Math.Max(_end, Clock.Seconds + delay);
        return delay;
    }
}
