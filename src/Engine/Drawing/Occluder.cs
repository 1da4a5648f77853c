namespace Engine;

/// <summary>An area of the screen that something opaque will cover, so that what lies below it need not be drawn.</summary>
readonly record struct Occluder(Box Area)
{
    /// <summary>Least overlap in pixels; smaller ones are cheaper to draw than to cut out.</summary>
    const float Least = 10_000;

    /// <summary>Whether a quad lies completely inside.</summary>
    internal bool Hides(in Quad quad) => Area.Contains(quad.A) && Area.Contains(quad.B) && Area.Contains(quad.C) && Area.Contains(quad.D);

    /// <summary>Cuts a large upright quad into the pieces round this area. Empty when cutting is not worth it.</summary>
    internal ReadOnlySpan<Box> Around(in Quad quad, Span<Box> pieces)
    {
        if (quad.A.X != quad.B.X || quad.B.Y != quad.C.Y || quad.C.X != quad.D.X || quad.D.Y != quad.A.Y) return default;
        var (all, hole) = (new Box(Vector2.Min(quad.A, quad.C), Vector2.Max(quad.A, quad.C)), Area);
        hole = new(Vector2.Max(all.Min, hole.Min), Vector2.Min(all.Max, hole.Max));
        if (hole.Size.X <= 0 || hole.Size.Y <= 0 || hole.Size.X * hole.Size.Y < Least) return default;
        var count = 0;
        Add(pieces, all.Min, new(all.Max.X, hole.Min.Y));
        Add(pieces, new(all.Min.X, hole.Max.Y), all.Max);
        Add(pieces, new(all.Min.X, hole.Min.Y), new(hole.Min.X, hole.Max.Y));
        Add(pieces, new(hole.Max.X, hole.Min.Y), new(all.Max.X, hole.Max.Y));
        return pieces[..count];

        void Add(Span<Box> pieces, Vector2 min, Vector2 max)
        {
            if (min.X < max.X && min.Y < max.Y) pieces[count++] = new(min, max);
        }
    }

    /// <summary>The texture corners of a piece of a quad.</summary>
    internal static Quad Texels(in Quad piece, in Quad quad, in Quad texels)
    {
        var (from, reach, first, way) = (quad.A, quad.C - quad.A, texels.A, texels.C - texels.A);
        return new(At(piece.A), At(piece.B), At(piece.C), At(piece.D));

        Vector2 At(Vector2 pixel) => first + (pixel - from) / reach * way;
    }
}
