using Raylib_cs;
using SkiaSharp;

namespace Engine;

/// <summary>Letters packed in rows into textures of their own; their page numbers are counted from -1 down.</summary>
static unsafe class GlyphPages
{
    const int Side = 1024, Gap = 2;

    static readonly Dictionary<Glyph, AtlasPlace> _places = [];
    static readonly List<uint> _textures = [];
    static int _x, _y, _row;

    internal static AtlasPlace Find(Glyph glyph)
    {
        if (_places.TryGetValue(glyph, out var place)) return place;
        using var picture = Fonts.Draw(glyph, out var corner);
        if (picture == null) return _places[glyph] = default;
        var size = new Vector2(picture.Width, picture.Height);
        var at = Pack(picture);
        return _places[glyph] = new(-_textures.Count, new(at, at + size), new(corner - new Vector2(0, size.Y), corner + new Vector2(size.X, 0)));
    }

    internal static uint Texture(int page) => _textures[-1 - page];

    internal static void Forget()
    {
        _places.Clear();
        _textures.Clear();
    }

    static Vector2 Pack(SKBitmap picture)
    {
        if (_x + picture.Width + Gap > Side) (_x, _y, _row) = (Gap, _y + _row + Gap, 0);
        if (_textures.Count == 0 || _y + picture.Height + Gap > Side) Begin();
        Rlgl.UpdateTexture(_textures[^1], _x, _y, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, (void*)picture.GetPixels());
        var at = new Vector2(_x, _y);
        (_x, _row) = (_x + picture.Width + Gap, Math.Max(_row, picture.Height));
        return at;
    }

    static void Begin()
    {
        (_x, _y, _row) = (Gap, Gap, 0);
        fixed (byte* empty = new byte[Side * Side * 4]) _textures.Add(Rlgl.LoadTexture(empty, Side, Side, PixelFormat.UncompressedR8G8B8A8, 1));
    }
}
