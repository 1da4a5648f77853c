namespace Engine;

/// <summary>A number that each particle draws for itself: (240, 460), or 400 for all.</summary>
public readonly record struct Spread(float Least, float Most)
{
    /// <summary>The same for all.</summary>
    public static implicit operator Spread(double value) => new((float)value, (float)value);

    /// <summary>Anything between the two.</summary>
    public static implicit operator Spread((double Least, double Most) bounds) => new((float)bounds.Least, (float)bounds.Most);
}
