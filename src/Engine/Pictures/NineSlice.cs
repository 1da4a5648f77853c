namespace Engine;

/// <summary>Stretches a picture into a rectangle, except for its corners.</summary>
static class NineSlice
{
    /// <summary>Corner and area are in interface units; sharpness is the number of pixels per unit.</summary>
    internal static void Draw(Batcher to, Sprite sprite, float corner, Box area, Box seen, float sharpness, Drawn look)
    {
        var place = Atlas.Find(sprite, null, sharpness);
        if (place.Area.Size.X <= 0) return;
        var canvas = sprite.Canvas;
        var (kept, placement) = (new Box(place.Kept.Min - canvas.Min, place.Kept.Max - canvas.Min), to.Placement);
        var isUpright = placement.M12 == 0 && placement.M21 == 0;
        var across = new Axis(kept.Min.X, kept.Max.X, canvas.Size.X, corner, area.Size.X, place.Area.Size.X, isUpright ? placement.M11 : 0);
        var up = new Axis(kept.Min.Y, kept.Max.Y, canvas.Size.Y, corner, area.Size.Y, place.Area.Size.Y, isUpright ? placement.M22 : 0);
        // When the frame is drawn pixel by pixel, it is moved to a whole pixel.
        var isSharp = across.IsSharp && up.IsSharp;
        var origin = Vector2.Transform(area.Min, placement);
        if (isSharp) placement.Translation += new Vector2(MathF.Round(origin.X), MathF.Round(origin.Y)) - origin;

        for (var i = 0; i < 3; i++)
            for (var j = 0; j < 3; j++)
            {
                var target = new Box(area.Min + new Vector2(across.Targets[i], up.Targets[j]), area.Min + new Vector2(across.Targets[i + 1], up.Targets[j + 1]));
                var source = new Box(new(across.Texels[i], up.Texels[j]), new(across.Texels[i + 1], up.Texels[j + 1]));
                if (!Cut(ref target, ref source, seen)) continue;
                var texels = new Box(new(place.Area.Min.X + source.Min.X, place.Area.Max.Y - source.Max.Y), new(place.Area.Min.X + source.Max.X, place.Area.Max.Y - source.Min.Y));
                to.Put(place.Page, Quad.Of(target).Through(placement), Quad.Texels(texels), !isSharp, look);
            }
    }

    /// <summary>Cuts both boxes to the visible part; returns false when nothing is left.</summary>
    internal static bool Cut(ref Box target, ref Box source, Box seen)
    {
        var (min, max) = (Vector2.Max(target.Min, seen.Min), Vector2.Min(target.Max, seen.Max));
        if (min.X >= max.X || min.Y >= max.Y) return false;
        var share = source.Size / target.Size;
        source = new(source.Min + (min - target.Min) * share, source.Max - (target.Max - max) * share);
        target = new(min, max);
        return true;
    }

    /// <summary>The edges of the three parts along one axis, in units of the target and in pixels of the picture. Inner edges lie on whole pixels of both, so that no seam shows at any size.</summary>
    readonly struct Axis
    {
        internal readonly Vector4 Targets, Texels;
        internal readonly bool IsSharp;

        internal Axis(float keptFrom, float keptTo, float size, float corner, float length, float texels, float pixels)
        {
            var perUnit = texels / (keptTo - keptFrom);
            var cut = MathF.Min(corner, size / 2);
            var shown = MathF.Min(cut, length / 2);
            var (first, last) = (MathF.Round((cut - keptFrom) * perUnit), MathF.Round((size - cut - keptFrom) * perUnit));
            Texels = new(0, first, last, texels);
            Targets = new(keptFrom * shown / cut, shown, length - shown, length - (size - keptTo) * shown / cut);
            IsSharp = shown == cut && MathF.Abs(pixels - perUnit) < .002f * perUnit;
            if (!IsSharp) return;
            var (begin, end) = (MathF.Round(Targets[0] * pixels), MathF.Round(Targets[3] * pixels));
            Targets = new Vector4(begin, begin + first, end - texels + last, end) / pixels;
        }
    }
}
