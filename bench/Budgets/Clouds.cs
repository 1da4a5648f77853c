using System.Numerics;
using Engine;
using Qel.Vo;

namespace Bench.Budgets;

/// <summary>The camp of a new player, nearly all of it under clouds, and frames in which zones open.</summary>
sealed class Clouds : Budget
{
    public override IEnumerable<Line> Measure()
    {
        Stage.Open();
        WholeCamp.Open(isClosed: true);
        var (camera, frame) = (Scene.First<CameraBehaviour>()!, 0);
        camera.IsActive = false;
        var middle = camera.Object.Position;
        Stage.Time(300, Next);
        var times = Stage.Time(900, Next);
        yield return new(times[times.Count * 95 / 100], 8.3, $"ms in 95 of 100 frames over the clouds; half take {times[times.Count / 2]:0.0}");

        var opening = new List<double>();
        foreach (var id in new[] { 1, 2, 3, 4, 5, 6 })
        {
            var zone = CampCloudsModule.Instance!.GetGroup(id)!;
            camera.Object.Position = zone.GroupCenterPosition;
            Stage.Time(30, Stage.Frame);
            opening.AddRange(Stage.Time(1, () =>
            {
                zone.ApplyTransition<CloudGroupTransitToOpened>();
                Stage.Frame();
            }));
            opening.AddRange(Stage.Time(300, Stage.Frame));
        }
        opening.Sort();
        yield return new(opening[opening.Count * 95 / 100], 8.3, "ms in 95 of 100 frames while zones open");
        yield return new(opening[^1], 33, "ms in the longest");

        void Next()
        {
            frame++;
            camera.Object.Position = middle + new Vector3(MathF.Sin(frame / 180f) * 14, MathF.Sin(frame / 280f) * 10, 0);
            Stage.Frame();
        }
    }
}
