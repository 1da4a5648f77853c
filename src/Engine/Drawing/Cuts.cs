namespace Engine;

/// <summary>Pictures that are stretched as frames, or only partly there.</summary>
static class Cuts
{
    /// <summary>A frame over an area: corners keep their shape, what is between them stretches. The canvas is the whole picture, the slice its corner, both in its units; these are also the units of the area.</summary>
    internal static void Frame(this Batcher to, in AtlasPlace picture, Box canvas, Box area, float slice, Drawn look)
    {
        if (picture.Area.Size.X <= 0 || area.Size.X <= 0 || area.Size.Y <= 0) return;
        var (kept, sharpness) = (picture.Kept, picture.Area.Size / picture.Kept.Size);
        var upright = to.Placement is { M12: 0, M21: 0 };
        // Shrinks with an area that has no room for it.
        var corner = Vector2.Min(Vector2.Min(new(slice), canvas.Size / 2), area.Size / 2);

        Span<float> textureX = stackalloc float[4], textureY = stackalloc float[4], x = stackalloc float[4], y = stackalloc float[4];
        Texels(textureX, kept.Min.X, canvas.Min.X + MathF.Min(slice, canvas.Size.X / 2), canvas.Max.X - MathF.Min(slice, canvas.Size.X / 2), kept.Max.X, sharpness.X);
        Texels(textureY, kept.Min.Y, canvas.Min.Y + MathF.Min(slice, canvas.Size.Y / 2), canvas.Max.Y - MathF.Min(slice, canvas.Size.Y / 2), kept.Max.Y, sharpness.Y);
        Places(x, area.Min.X + kept.Min.X - canvas.Min.X, area.Min.X + corner.X, area.Max.X - corner.X, area.Max.X + kept.Max.X - canvas.Max.X, upright ? to.Placement.M11 : 0, to.Placement.M31);
        Places(y, area.Min.Y + kept.Min.Y - canvas.Min.Y, area.Min.Y + corner.Y, area.Max.Y - corner.Y, area.Max.Y + kept.Max.Y - canvas.Max.Y, upright ? to.Placement.M22 : 0, to.Placement.M32);

        var smooth = !upright || MathF.Abs(MathF.Abs(to.Placement.M11) - sharpness.X) > .01f * sharpness.X;
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                var place = new Box(new(x[column], y[row]), new(x[column + 1], y[row + 1]));
                if (place.Min.X == place.Max.X || place.Min.Y == place.Max.Y) continue;
                var texels = new Box(new(picture.Area.Min.X + textureX[column], picture.Area.Max.Y - textureY[row + 1]), new(picture.Area.Min.X + textureX[column + 1], picture.Area.Max.Y - textureY[row]));
                to.Put(picture.Page, upright ? Four.Of(place) : Four.Of(place).Through(to.Placement), Four.Texels(texels), smooth, look);
            }
    }

    /// <summary>A share of a picture that would lie on this place, from one side on; from the centre it goes round like a clock.</summary>
    internal static void Part(this Batcher to, in AtlasPlace picture, Box place, float share, Side from, Drawn look)
    {
        if (picture.Area.Size.X <= 0 || share <= 0) return;
        if (share >= 1) to.Quad(picture, Four.Of(place), look);
        else if (from == Side.Centre) Round(to, picture, place, share, look);
        else Straight(to, picture, place, share, from, look);
    }

    static void Straight(Batcher to, in AtlasPlace picture, Box place, float share, Side from, Drawn look)
    {
        var size = picture.Area.Size;
        var (column, row) = ((int)from % 3, (int)from / 3);
        // In whole pixels, so that the rest stands still while it grows.
        var left = column == 1 ? size : new Vector2(MathF.Round(size.X * share), size.Y);
        if (column == 1) left.Y = MathF.Round(size.Y * share);
        if (left.X == 0 || left.Y == 0) return;
        var first = new Vector2(column == 2 ? size.X - left.X : 0, row == 2 && column == 1 ? size.Y - left.Y : 0);
        var unit = place.Size / size;
        var cut = new Box(
            new(place.Min.X + first.X * unit.X, place.Max.Y - (first.Y + left.Y) * unit.Y),
            new(place.Min.X + (first.X + left.X) * unit.X, place.Max.Y - first.Y * unit.Y));
        var area = new Box(picture.Area.Min + first, picture.Area.Min + first + left);
        to.Quad(picture with { Area = area }, Four.Of(cut), look);
    }

    static void Round(Batcher to, in AtlasPlace picture, Box place, float share, Drawn look)
    {
        var (centre, middle) = (place.Centre, picture.Area.Centre);
        var end = share * 8;
        for (var eighth = 0f; eighth < end; eighth++)
        {
            var (from, until) = (Edge(eighth), Edge(MathF.Min(eighth + 1, end)));
            var pixels = new Four(centre, centre + from * place.Size / 2, centre + until * place.Size / 2, centre + until * place.Size / 2);
            from.Y = -from.Y;
            until.Y = -until.Y;
            var texels = new Four(middle, middle + from * picture.Area.Size / 2, middle + until * picture.Area.Size / 2, middle + until * picture.Area.Size / 2);
            to.Put(picture.Page, pixels.Through(to.Placement), texels, true, look);
        }

        // Where a hand that has turned so many eighths meets the frame.
        static Vector2 Edge(float eighths)
        {
            var (x, y) = MathF.SinCos(eighths * MathF.PI / 4);
            return new Vector2(x, y) / MathF.Max(MathF.Abs(x), MathF.Abs(y));
        }
    }

    static void Texels(Span<float> at, float first, float low, float high, float last, float sharpness)
    {
        at[0] = 0;
        at[1] = MathF.Round(Math.Clamp(low - first, 0, last - first) * sharpness);
        at[2] = MathF.Max(at[1], MathF.Round(Math.Clamp(high - first, 0, last - first) * sharpness));
        at[3] = (last - first) * sharpness;
    }

    // On whole pixels where nothing is turned: no seams.
    static void Places(Span<float> at, float first, float low, float high, float last, float scale, float shift)
    {
        (at[0], at[1], at[2], at[3]) = (first, low, high, last);
        if (scale == 0) return;
        for (var i = 0; i < 4; i++) at[i] = MathF.Round(at[i] * scale + shift);
    }
}
