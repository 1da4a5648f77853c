using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Measures pictures and draws them with Skia, on any thread. A missing or broken picture is logged once and replaced by a stand-in.</summary>
static class PictureDrawer
{
    /// <summary>Transparent pixels on each side of a picture, so that neighbours in the atlas do not bleed in.</summary>
    internal const int Margin = 1;

    /// <summary>Area of the stand-in for missing pictures.</summary>
    internal static Box StandIn => new(new(-44, -8), new(44, 80));

    static readonly ConcurrentDictionary<string, Box?> _canvases = [];
    static readonly ConcurrentDictionary<(Sprite, string?), Box> _covered = [];
    static readonly ConcurrentDictionary<Sprite, SvgAnatomy?> _anatomies = [];
    static readonly ConcurrentDictionary<(Sprite, string?), bool> _broken = [];
    static readonly ConcurrentDictionary<string, bool> _named = [];
    static readonly Lock _opening = new();
    static PictureCache? _cache;
    static int _drawn;

    /// <summary>Number of pictures drawn since the start, without those from the cache.</summary>
    internal static int Drawn => _drawn;

    /// <summary>Opens the cache on a worker, while the window opens.</summary>
    internal static void Begin() => Task.Run(() =>
    {
        Cache();
        SvgFile.Share("palette.css");
    });

    /// <summary>The canvas of a picture, from the foot, y up; null for a missing picture.</summary>
    internal static Box? Canvas(string name) => _canvases.GetOrAdd(name, static name =>
    {
        if (!File.Exists(Path.Combine(SvgFile.Folder, name + ".svg"))) return null;
        try { return SvgFile.Load(name + ".svg").Canvas; }
        catch (Exception e)
        {
            Name(new(name), null, e);
            return null;
        }
    });

    /// <summary>The area that a picture or a named group of it covers, without empty borders.</summary>
    internal static Box Covered(Sprite sprite, string? part) => _covered.GetOrAdd((sprite, part), static key =>
    {
        try
        {
            var covered = SvgAnatomy.Covered(key.Item1, key.Item2);
            if (covered == default && key.Item2 != null) throw new FormatException($"it has no part \"{key.Item2}\".");
            return covered;
        }
        catch (Exception e)
        {
            Name(key.Item1, key.Item2, e);
            return StandIn;
        }
    });

    /// <summary>The named groups of a picture; null when it is broken.</summary>
    internal static SvgAnatomy? Anatomy(Sprite sprite) => _anatomies.GetOrAdd(sprite, static sprite =>
    {
        try { return SvgAnatomy.Of(sprite); }
        catch (Exception e)
        {
            Name(sprite, null, e);
            return null;
        }
    });

    /// <summary>The picture with its margin, from the cache or newly drawn.</summary>
    internal static SKBitmap Make(in PictureKey key, PixelArea area, Box covered)
    {
        var cache = Cache();
        if (cache.Find(key, area) is { } known) return known;
        var picture = Draw(key, area);
        if (!_broken.ContainsKey((key.Sprite, key.Part))) cache.Add(key, area, covered, picture);
        return picture;
    }

    /// <summary>The drawings of a sprite that will probably be needed at this size: those of an earlier start, or else the whole picture, and its pieces when it is a puppet.</summary>
    internal static IEnumerable<(PictureKey Key, Box Covered)> Likely(Sprite sprite, float sharpness)
    {
        var earlier = Cache().Earlier(sprite).Where(d => d.Key.Sharpness == sharpness).ToList();
        if (earlier.Count > 0) return earlier;
        var pieces = Anatomy(sprite) is { IsPuppet: true } anatomy ? anatomy.Slices : [];
        return pieces.Select(s => (new PictureKey(sprite, s.Piece.Part, s.Piece.Run, sharpness, true), s.Covered))
            .Prepend((new(sprite, null, sharpness, false), Covered(sprite, null)));
    }

    /// <summary>Saves new pictures for the next start.</summary>
    internal static void Save() => _cache?.Save();

    /// <summary>Takes over measurements from the cache.</summary>
    internal static void Know(PictureKey key, Box canvas, Box covered)
    {
        _canvases.TryAdd(key.Sprite.Name, canvas);
        if (key.Run < 0) _covered.TryAdd((key.Sprite, key.Part), covered);
    }

    static SKBitmap Draw(in PictureKey key, PixelArea area)
    {
        var bitmap = Empty(area.Width, area.Height);
        using var canvas = new SKCanvas(bitmap);
        canvas.ClipRect(new(Margin, Margin, Margin + area.Width, Margin + area.Height));
        var placement = Matrix3x2.CreateScale(key.Sharpness) * Matrix3x2.CreateTranslation(Margin - area.Left, Margin + area.High);
        try
        {
            Interlocked.Increment(ref _drawn);
            if (!_broken.ContainsKey((key.Sprite, key.Part)))
            {
                SvgBrush.Draw(canvas, key.Sprite, key.Part, key.Piece, placement);
                return bitmap;
            }
        }
        catch (Exception e)
        {
            Name(key.Sprite, key.Part, e);
            canvas.RestoreToCount(1);
            canvas.Clear();
        }
        canvas.SetMatrix(SvgBrush.Matrix(placement));
        DrawStandIn(canvas);
        return bitmap;
    }

    /// <summary>Whether something solid of a picture lies at a place or next to it. Draws only that spot.</summary>
    internal static bool IsSolid(Sprite sprite, string? part, Vector2 place)
    {
        const float Sharpness = 1 / 8f;
        var (x, y) = ((int)MathF.Floor(place.X * Sharpness), (int)MathF.Floor(place.Y * Sharpness));
        using var spot = Draw(new(sprite, part, Sharpness, turns: false), new(x - 1, y - 1, x + 2, y + 2));
        return Array.Exists(spot.Pixels, pixel => pixel.Alpha > 127);
    }

    /// <summary>An empty bitmap with room for a margin.</summary>
    internal static SKBitmap Empty(int width, int height)
    {
        var info = new SKImageInfo(width + 2 * Margin, height + 2 * Margin, SKColorType.Rgba8888, SKAlphaType.Premul);
        return new(info, SKBitmapAllocFlags.ZeroPixels);
    }

    /// <summary>A copy with a margin.</summary>
    internal static SKBitmap Framed(SKBitmap picture)
    {
        var framed = Empty(picture.Width, picture.Height);
        var from = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        var to = MemoryMarshal.Cast<byte, uint>(framed.GetPixelSpan());
        for (var y = 0; y < picture.Height; y++) from.Slice(y * picture.Width, picture.Width).CopyTo(to[((y + Margin) * framed.Width + Margin)..]);
        return framed;
    }

    /// <summary>Forgets everything read from files, since they may have changed.</summary>
    internal static void Forget()
    {
        SvgFile.Forget();
        PuppetSkeleton.Forget();
        _canvases.Clear();
        _covered.Clear();
        _anatomies.Clear();
        _broken.Clear();
        _named.Clear();
        _cache?.Dispose();
        _cache = null;
    }

    // The cache of App.CacheFolder, opened anew when that has changed.
    static PictureCache Cache()
    {
        if (_cache is { } cache && cache.Folder == App.CacheFolder) return cache;
        lock (_opening)
        {
            if (_cache?.Folder == App.CacheFolder) return _cache;
            return _cache = new(App.CacheFolder);
        }
    }

    static void Name(Sprite sprite, string? part, Exception e)
    {
        _broken[(sprite, part)] = true;
        var line = File.Exists(Path.Combine(SvgFile.Folder, sprite.Name + ".svg")) ? $"The picture {sprite.Name} is broken: {e.Message}" : $"There is no picture {sprite.Name}.";
        if (_named.TryAdd(line, true)) Log.Error(line);
    }

    // A cross on a pink square, a colour that no picture uses.
    static void DrawStandIn(SKCanvas canvas)
    {
        using var paint = new SKPaint { Color = new(0xFFFF4FD8), IsAntialias = true };
        canvas.DrawRoundRect(-40, -76, 80, 80, 12, 12, paint);
        (paint.Color, paint.Style, paint.StrokeWidth, paint.StrokeCap) = (SKColors.White, SKPaintStyle.Stroke, 9, SKStrokeCap.Round);
        canvas.DrawLine(-20, -56, 20, -16, paint);
        canvas.DrawLine(20, -56, -20, -16, paint);
    }
}
