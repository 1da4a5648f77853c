using System.Numerics;
using Engine;
using Gallery;
using static Engine.Words;

namespace Bench.Budgets;

/// <summary>The engine's share of the full camp: things on every second cell, sixty moving birds, and a camera that moves all the time.</summary>
sealed class Pan : Budget
{
    public override IEnumerable<Line> Measure()
    {
        var camera = new Camera { Size = 360 / 51.2f, RestingSizes = [360 / 51.2f] };
        Stage.Open(() => Layers([camera, Island.Make(side: 24, birds: 60)]));
        var frame = 0;
        Stage.Time(600, Next);
        var times = Stage.Time(1200, Next);
        yield return new(times[times.Count * 95 / 100], 8.3, $"ms in 95 of 100 frames; half take {times[times.Count / 2]:0.0}");
        yield return new(times[^1], 33, "ms in the longest");
        yield return new(Stage.Garbage(120, Next), 0, "bytes of garbage a frame");

        // About four pixels a frame.
        void Next()
        {
            frame++;
            camera.Object.Position = new(MathF.Sin(frame / 90f) * 7, MathF.Sin(frame / 140f) * 5, 0);
            Stage.Frame();
        }
    }
}
