namespace Engine;

/// <summary>Fast random numbers for visual effects, independent of those of the game.</summary>
struct Luck
{
    static uint _made;
    uint _state = ++_made * 2654435761 | 1;

    public Luck() { }

    /// <summary>A number from 0 up to, but not including, 1.</summary>
    internal float Next()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return (_state >> 8) / 16777216f;
    }

    internal float In(Spread spread) => spread.Least == spread.Most ? spread.Least : float.Lerp(spread.Least, spread.Most, Next());
}
