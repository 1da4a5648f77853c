using Raylib_cs;
using SkiaSharp;

namespace Engine;

/// <summary>A texture with many pictures.</summary>
sealed unsafe class AtlasPage
{
    const int LeastWidth = 2048, LeastHeight = 1024;

    // The used height of each range of columns, from the top.
    readonly List<(int X, int Width, int Taken)> _skyline = [];

    /// <summary>Creates a page with room for at least one picture of this size.</summary>
    internal AtlasPage(bool turns, int width, int height)
    {
        (Turns, Width, Height) = (turns, Math.Max(LeastWidth, width), Math.Max(LeastHeight, height));
        Texture = GraphicsDevice.NewTexture(Width, Height);
        _skyline.Add((0, Width, 0));
    }

    internal uint Texture { get; }

    /// <summary>Whether it is for pictures that turn, which are filtered smoothly.</summary>
    internal bool Turns { get; }

    internal int Width { get; }
    internal int Height { get; }

    /// <summary>Whether it takes no more pictures, because those still needed move to other pages.</summary>
    internal bool IsClosed => _skyline.Count == 0;

    internal void Close() => _skyline.Clear();

    internal void Unload() => GraphicsDevice.Unload(Texture);

    /// <summary>Reserves an area as near to the top as possible.</summary>
    internal bool Take(int width, int height, out int x, out int y)
    {
        var best = -1;
        (x, y) = (0, int.MaxValue);
        for (var i = 0; i < _skyline.Count && _skyline[i].X + width <= Width; i++)
        {
            var taken = 0;
            for (var j = i; j < _skyline.Count && _skyline[j].X < _skyline[i].X + width; j++) taken = Math.Max(taken, _skyline[j].Taken);
            if (taken + height <= Height && taken < y) (best, x, y) = (i, _skyline[i].X, taken);
        }
        if (best < 0) return false;

        var end = x + width;
        while (best < _skyline.Count && _skyline[best].X + _skyline[best].Width <= end) _skyline.RemoveAt(best);
        if (best < _skyline.Count && _skyline[best].X < end) _skyline[best] = (end, _skyline[best].X + _skyline[best].Width - end, _skyline[best].Taken);
        _skyline.Insert(best, (x, width, y + height));
        return true;
    }

    internal void Put(SKBitmap picture, int x, int y) =>
        Rlgl.UpdateTexture(Texture, x, y, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, (void*)picture.GetPixels());
}
