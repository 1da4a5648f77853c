using System.Diagnostics;
using System.Numerics;
using Engine;
using Gallery;
using Qel.Vo;
using Qel.Vo.Data;
using static Engine.Words;

namespace Bench.Budgets;

/// <summary>The ground of the whole camp without things on it: layout, panning, zoomed out, and while it turns green.</summary>
sealed class Ground : Budget
{
    const int Side = 28;

    public override IEnumerable<Line> Measure()
    {
        var map = Land.Map(0, -Side / 2, -Side / 2, GlobalEnums.TileSubType.CampGrass, [.. Enumerable.Range(0, Side).Select(y => string.Concat(Enumerable.Range(0, Side).Select(x => (x / 3 + y / 4) % 3 == 0 ? '.' : 'o')))]);
        var camera = new Camera { Size = 360 / 51.2f, RestingSizes = [360 / 51.2f, 24] };
        var land = new Land(map, Biome.Camp);
        Stage.Open(() => Layers([camera, land]));
        yield return new(land.SetupMilliseconds, 300, $"ms to lay out {map.Tiles.Count} tiles for the first time");

        var frame = 0;
        var near = Stage.Time(600, Pan);
        yield return new(near[near.Count * 95 / 100], 5, $"ms in 95 of 100 frames while panning; half take {near[near.Count / 2]:0.0}");
        camera.Size = 24;
        for (var i = 0; i < 60; i++) Stage.Frame();
        var far = Stage.Time(300, Stage.Frame);
        yield return new(far[far.Count * 95 / 100], 5, $"ms in 95 of 100 frames with all of it in view; half take {far[far.Count / 2]:0.0}");

        camera.Size = 360 / 51.2f;
        for (var i = 0; i < 60; i++) Stage.Frame();
        var dry = new Queue<TileData>(map.Tiles.Where(tile => tile.IsCanBeHealed()));
        var healing = Stage.Time(300, Heal);
        yield return new(healing[healing.Count * 95 / 100], 8.3, $"ms in 95 of 100 frames while a tile heals in each; half take {healing[healing.Count / 2]:0.0}");

        void Pan()
        {
            frame++;
            camera.Object.Position = new(MathF.Sin(frame / 90f) * 7, MathF.Sin(frame / 140f) * 5, 0);
            Stage.Frame();
        }

        void Heal()
        {
            if (dry.TryDequeue(out var tile)) tile.HealAbsolute();
            Stage.Frame();
        }
    }
}
