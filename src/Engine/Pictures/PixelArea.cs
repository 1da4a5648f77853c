namespace Engine;

/// <summary>An area in whole pixels, relative to the picture's foot, y up.</summary>
readonly record struct PixelArea(int Left, int Low, int Right, int High)
{
    internal int Width => Right - Left;
    internal int Height => High - Low;

    /// <summary>The smallest area that contains the picture. One that turns gets an empty border, so that its edges stay smooth.</summary>
    internal static PixelArea Round(Box covered, float sharpness, bool turns)
    {
        const float Nothing = .02f;
        if (covered.Size.X <= 0 || covered.Size.Y <= 0) return default;
        var (min, max, more) = (covered.Min * sharpness, covered.Max * sharpness, turns ? 1 : 0);
        return new(
            (int)MathF.Floor(min.X + Nothing) - more, (int)MathF.Floor(min.Y + Nothing) - more,
            (int)MathF.Ceiling(max.X - Nothing) + more, (int)MathF.Ceiling(max.Y - Nothing) + more);
    }

    /// <summary>The area in picture units.</summary>
    internal Box Units(float sharpness) => new(new Vector2(Left, Low) / sharpness, new Vector2(Right, High) / sharpness);
}
