namespace Engine;

/// <summary>Rounds both axes.</summary>
static class Pixels
{
    internal static Vector2 Floor(Vector2 at) => new(MathF.Floor(at.X), MathF.Floor(at.Y));
    internal static Vector2 Ceiling(Vector2 at) => new(MathF.Ceiling(at.X), MathF.Ceiling(at.Y));
    internal static Vector2 Round(Vector2 at) => new(MathF.Round(at.X), MathF.Round(at.Y));
}
