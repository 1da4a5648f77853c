namespace Engine;

/// <summary>A range from which each particle takes a random value: (240, 460), or 400 for all.</summary>
public readonly record struct Spread(float Least, float Most)
{
    /// <summary>The same value for all particles.</summary>
    public static implicit operator Spread(double value) => new((float)value, (float)value);

    /// <summary>Any value between the two.</summary>
    public static implicit operator Spread((double Least, double Most) bounds) => new((float)bounds.Least, (float)bounds.Most);
}
