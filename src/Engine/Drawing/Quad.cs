namespace Engine;

/// <summary>The corners of a quad: lower left, upper left, upper right, lower right.</summary>
readonly record struct Quad(Vector2 A, Vector2 B, Vector2 C, Vector2 D)
{
    internal Box Bounds => new(Vector2.Min(Vector2.Min(A, B), Vector2.Min(C, D)), Vector2.Max(Vector2.Max(A, B), Vector2.Max(C, D)));

    internal static Quad Of(Box box) => new(box.Min, new(box.Min.X, box.Max.Y), box.Max, new(box.Max.X, box.Min.Y));

    /// <summary>The corners of a part of a texture, whose y axis points down.</summary>
    internal static Quad Texels(Box area) => new(new(area.Min.X, area.Max.Y), area.Min, new(area.Max.X, area.Min.Y), area.Max);

    internal Quad Through(in Matrix3x2 placement) =>
        new(Vector2.Transform(A, placement), Vector2.Transform(B, placement), Vector2.Transform(C, placement), Vector2.Transform(D, placement));
}
