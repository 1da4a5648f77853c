namespace Qel.Vo;

/// <summary>Triangles around a hole with round corners, relative to the middle of the screen.</summary>
static class Rounded
{
    internal const float Corner = 26;
    const int Steps = 8;

    /// <summary>Covers the whole screen except the hole.</summary>
    internal static Vector2[] Around(Box? hole)
    {
        var half = Screen.Size / 2 / Screen.Scale;
        if (hole is not { } open) return [-half, new(half.X, -half.Y), half, -half, half, new(-half.X, half.Y)];
        return Between(Outline(Local(open), 0), Outline(new(-half, half), 0, isSharp: true));
    }

    /// <summary>A line around the hole, with soft edges.</summary>
    internal static (Vector2[] Points, float[] Alphas) Line(Box hole, float width)
    {
        var box = Local(hole);
        float[] edges = [-width / 2 - 1, -width / 2, width / 2, width / 2 + 1];
        var outlines = Array.ConvertAll(edges, edge => Outline(box, edge));
        var points = Enumerable.Range(0, 3).SelectMany(i => Between(outlines[i], outlines[i + 1])).ToArray();
        var inner = (float[])[0, 1, 1];
        var outer = (float[])[1, 1, 0];
        return (points, [.. Enumerable.Range(0, 3).SelectMany(i => Enumerable.Repeat((float[])[inner[i], outer[i], outer[i], inner[i], outer[i], inner[i]], outlines[0].Length).SelectMany(six => six))]);
    }

    static Box Local(Box pixels) => new((pixels.Min - Screen.Size / 2) / Screen.Scale, (pixels.Max - Screen.Size / 2) / Screen.Scale);

    // Two triangles for each step around both outlines. Line relies on the order of their points for its alphas.
    static Vector2[] Between(Vector2[] inner, Vector2[] outer)
    {
        var points = new Vector2[inner.Length * 6];
        for (var i = 0; i < inner.Length; i++)
        {
            var next = (i + 1) % inner.Length;
            ((Vector2[])[inner[i], outer[i], outer[next], inner[i], outer[next], inner[next]]).CopyTo(points, i * 6);
        }
        return points;
    }

    static Vector2[] Outline(Box box, float grown, bool isSharp = false)
    {
        var points = new Vector2[4 * (Steps + 1)];
        var corner = isSharp ? 0 : MathF.Min(Corner, MathF.Min(box.Size.X, box.Size.Y) / 2);
        Vector2 centre = box.Centre, reach = box.Size / 2 - new Vector2(corner);
        for (var i = 0; i < points.Length; i++)
        {
            var (quarter, step) = (i / (Steps + 1), i % (Steps + 1));
            var (sin, cos) = MathF.SinCos((quarter + step / (float)Steps) * MathF.PI / 2);
            var side = quarter switch { 0 => Vector2.One, 1 => new(-1, 1), 2 => -Vector2.One, _ => new(1, -1) };
            points[i] = centre + reach * side + new Vector2(cos, sin) * (isSharp ? 0 : corner + grown);
        }
        return points;
    }
}
