namespace Engine.Tests.Pictures;

/// <summary>A small content folder and cache folder for one test, with its log.</summary>
sealed class ArtFolder : IDisposable
{
    readonly string _store = Store.Folder, _app = App.CacheFolder, _root = Directory.CreateTempSubdirectory("art").FullName;
    readonly Action<LogKind, string, Exception?> _log = Log.Handler;

    internal ArtFolder()
    {
        Directory.CreateDirectory(Path.Combine(_root, "art"));
        (Store.Folder, App.CacheFolder) = (_root, _root);
        Log.Handler = (kind, text, _) => { lock (Lines) if (kind != LogKind.Info) Lines.Add(text); };
        Write("palette.css", "/* one */ svg{stroke-width:6} .leaf{--md:#00FF00} .wood{--md:#AA5500} .md{fill:var(--md)} .off{display:none}");
        PictureDrawer.Forget();
    }

    internal List<string> Lines { get; } = [];

    internal string Cache => Path.Combine(_root, "pictures.cache");

    internal void Write(string file, string text) => File.WriteAllText(Path.Combine(_root, "art", file), text);

    /// <summary>Writes a picture with a canvas of 100 units and its foot in the middle.</summary>
    internal void Draw(string name, string inside) =>
        Write(name + ".svg", $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="-50 -50 100 100"><style>@import url("palette.css")</style>{inside}</svg>""");

    /// <summary>The colour at a point, in units from the foot, y down: "00FF00" or "none".</summary>
    internal static string Colour(Sprite sprite, float x, float y, string? part = null)
    {
        var covered = PictureDrawer.Covered(sprite, part);
        var area = PixelArea.Round(covered, 1, false);
        using var picture = PictureDrawer.Make(new(sprite, part, 1, false), area, covered);
        var pixel = picture.GetPixel((int)x - area.Left + PictureDrawer.Margin, area.High + (int)y + PictureDrawer.Margin);
        return pixel.Alpha == 0 ? "none" : $"{pixel.Red:X2}{pixel.Green:X2}{pixel.Blue:X2}";
    }

    /// <summary>Forgets everything but the cache file, as a new start does.</summary>
    internal void Restart()
    {
        PictureDrawer.Save();
        PictureDrawer.Forget();
    }

    public void Dispose()
    {
        (Store.Folder, App.CacheFolder, Log.Handler) = (_store, _app, _log);
        PictureDrawer.Forget();
        Directory.Delete(_root, true);
    }
}
