using SkiaSharp;

namespace Gallery;

/// <summary>A sheet of small pictures with their names.</summary>
sealed class Sheet : IDisposable
{
    const int Columns = 4, Width = 480, Gap = 8, Line = 18;

    readonly List<(string Name, SKBitmap Picture)> _pictures = [];

    public void Add(string name, byte[] png)
    {
        using var whole = SKBitmap.Decode(png);
        _pictures.Add((name, whole.Resize(new SKSizeI(Width, whole.Height * Width / whole.Width), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear))));
    }

    public void Save(string file)
    {
        if (_pictures.Count == 0) return;
        var height = _pictures.Max(one => one.Picture.Height) + Line + Gap;
        var rows = (_pictures.Count + Columns - 1) / Columns;
        using var surface = SKSurface.Create(new SKImageInfo(Columns * (Width + Gap), rows * height));
        using var font = new SKFont(SKTypeface.Default, 14);
        using var ink = new SKPaint { Color = SKColors.Black, IsAntialias = true };
        surface.Canvas.Clear(SKColors.White);
        foreach (var (i, (name, picture)) in _pictures.Index())
        {
            var (x, y) = (i % Columns * (Width + Gap), i / Columns * height);
            surface.Canvas.DrawText(name, x, y + 14, SKTextAlign.Left, font, ink);
            surface.Canvas.DrawBitmap(picture, x, y + Line, default(SKSamplingOptions));
        }
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
    }

    public void Dispose()
    {
        foreach (var (_, picture) in _pictures) picture.Dispose();
    }
}
