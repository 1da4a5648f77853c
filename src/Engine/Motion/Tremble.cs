namespace Engine;

/// <summary>A fading shake. Each one is different, but does not use the game's random numbers.</summary>
readonly struct Tremble(int swings)
{
    static int _made;
    readonly int _seed = _made++;
    readonly int _swings = Math.Max(1, swings);

    /// <summary>The offset at a share of the time, at most 1 long.</summary>
    internal Vector2 At(float share)
    {
        var place = Math.Clamp(share, 0, 1) * _swings;
        var way = (int)place;
        return Vector2.Lerp(Turn(way), Turn(way + 1), Ease.InOutSine(place - way));
    }

    // Each turning point lies opposite the one before, give or take 45 degrees.
    Vector2 Turn(int number)
    {
        if (number == 0 || number >= _swings) return default;
        var luck = (_seed + number) * .618034f % 1 - .5f;
        var (sin, cos) = MathF.SinCos((number - .25f + luck * .5f) * MathF.PI);
        return new Vector2(cos, sin) * (1 - (number - 1f) / _swings);
    }
}
