namespace Nuvi.Sketch;

public static class BoxExtensions
{
    /// <summary>Adds delta to the width and height, keeping the centre.</summary>
    public static Box Expand(this Box box, float delta) => new(box.Min - new Vector2(delta / 2), box.Max + new Vector2(delta / 2));

    /// <summary>Whether the boxes overlap. Touching edges or corners do not count.</summary>
    public static bool Crosses(this Box box, Box other) =>
        box.Min.X < other.Max.X && other.Min.X < box.Max.X && box.Min.Y < other.Max.Y && other.Min.Y < box.Max.Y;
}
