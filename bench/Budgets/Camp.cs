using System.Numerics;
using Engine;
using Qel.Vo;

namespace Bench.Budgets;

/// <summary>The whole camp with all zones open, while the camera moves all the time.</summary>
sealed class Camp : Budget
{
    public override IEnumerable<Line> Measure()
    {
        Stage.Open();
        WholeCamp.Open();
        var (camera, frame) = (Scene.First<CameraBehaviour>()!, 0);
        camera.IsActive = false;
        var middle = camera.Object.Position;
        Stage.Time(600, Next);
        var times = Stage.Time(1200, Next);
        var things = FieldHost.Field.ActorsLayer.StaticActors.Count;
        yield return new(times[times.Count * 95 / 100], 8.3, $"ms in 95 of 100 frames with {things} things; half take {times[times.Count / 2]:0.0}");
        yield return new(times[^1], 33, "ms in the longest");
        var sun = GameTimeSimulation.Instance!;
        (sun.speed, sun.CurrentGameTime) = (.6f, new(17));
        var dusk = Stage.Time(600, Next);
        yield return new(dusk[dusk.Count * 95 / 100], 8.3, $"ms in 95 of 100 frames while the sun sets; half take {dusk[dusk.Count / 2]:0.0}");
        var game = Stage.Time(600, () =>
        {
            Pan();
            Stage.GameFrame();
        });
        yield return new(game[game.Count * 95 / 100], 2, "ms of game code in 95 of 100 frames");
        yield return new(Stage.Garbage(300, Stage.Frame), 0, "bytes left behind by a frame at rest");

        void Next()
        {
            Pan();
            Stage.Frame();
        }

        // About four pixels a frame.
        void Pan()
        {
            frame++;
            camera.Object.Position = middle + new Vector3(MathF.Sin(frame / 180f) * 14, MathF.Sin(frame / 280f) * 10, 0);
        }
    }
}
