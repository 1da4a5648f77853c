namespace Engine;

/// <summary>For which scale a look has its picture drawn: not for each step of a growing one, but anew when it rests.</summary>
struct SettledScale
{
    const int Frames = 10;
    float _drawn, _last;
    int _still;

    internal float For(float scale)
    {
        if (MathF.Abs(scale - _last) > .002f)
        {
            (_last, _still) = (scale, 0);
            // What pops up begins at nothing; most things end at their own size.
            if (_drawn == 0) _drawn = scale < .5f ? 1 : scale;
            else if (scale > _drawn * 1.5f) _drawn = MathF.Max(1, scale * 1.25f);
        }
        else if (_still < Frames && ++_still == Frames) _drawn = _last;
        return _drawn;
    }
}
