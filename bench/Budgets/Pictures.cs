using System.Diagnostics;
using Engine;

namespace Bench.Budgets;

/// <summary>Drawing six hundred pictures and the pieces of puppets, at the first start and at the second.</summary>
sealed class Pictures : Budget
{
    public override IEnumerable<Line> Measure()
    {
        var folder = App.CacheFolder;
        App.CacheFolder = Directory.CreateTempSubdirectory("pictures").FullName;
        PictureDrawer.Forget();
        var sprites = Directory.GetFiles(Path.Combine(Store.Folder, "art"), "*.svg").Order().Take(600).Select(f => new Sprite(Path.GetFileNameWithoutExtension(f))).ToList();

        yield return new(Time(() => Make(sprites[0])), 400, "ms to the first picture");
        yield return new(Time(() => Parallel.ForEach(sprites, Make)), 1500, "ms to draw them all");
        PictureDrawer.Save();
        PictureDrawer.Forget();
        var drawn = PictureDrawer.Drawn;
        yield return new(Time(() => Parallel.ForEach(sprites, Make)), 300, "ms at the second start");
        yield return new(PictureDrawer.Drawn - drawn, 0, "drawn anew");
        yield return new(Directory.GetFiles(App.CacheFolder).Sum(f => new FileInfo(f).Length) / 1e6, 10, "MB kept");

        Directory.Delete(App.CacheFolder, true);
        App.CacheFolder = folder;
        PictureDrawer.Forget();
    }

    static void Make(Sprite sprite)
    {
        foreach (var (key, covered) in PictureDrawer.Likely(sprite, .5f))
        {
            var area = PixelArea.Round(covered, key.Sharpness, key.Turns);
            if (area.Width > 0) PictureDrawer.Make(key, area, covered).Dispose();
        }
    }

    static double Time(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
