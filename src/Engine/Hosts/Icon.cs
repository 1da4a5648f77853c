using Raylib_cs;
using SkiaSharp;

namespace Engine;

/// <summary>The program's icon in the window's frame and the task bar.</summary>
static class Icon
{
    const int Side = 64;

    /// <summary>Draws the icon on a worker thread, so that it does not delay the first frame.</summary>
    internal static void Show(Sprite sprite) => Task.Run(() =>
    {
        var icon = Draw(sprite);
        using var file = icon.Encode(SKEncodedImageFormat.Png, 100);
        MainThread.Post(() => Hand(icon));
        try { File.WriteAllBytes(App.IconFile, file.ToArray()); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Info($"The icon is not kept for others: {e.Message}"); }
    }).Forget();

    static SKBitmap Draw(Sprite sprite)
    {
        var covered = PictureDrawer.Covered(sprite, null);
        var scale = Side / MathF.Max(covered.Size.X, covered.Size.Y);
        var placement = Matrix3x2.CreateTranslation(-covered.Centre.X, covered.Centre.Y) * Matrix3x2.CreateScale(scale, scale) * Matrix3x2.CreateTranslation(Side / 2, Side / 2);
        using var drawn = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul), SKBitmapAllocFlags.ZeroPixels);
        using (var canvas = new SKCanvas(drawn)) SvgBrush.Draw(canvas, sprite, null, null, placement);
        var icon = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        drawn.PeekPixels().ReadPixels(icon.Info, icon.GetPixels(), icon.RowBytes);
        return icon;
    }

    static unsafe void Hand(SKBitmap icon)
    {
        if (Screen.HasWindow) Raylib.SetWindowIcon(new() { Data = (void*)icon.GetPixels(), Width = Side, Height = Side, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 });
        icon.Dispose();
    }
}
