using System.Diagnostics;
using Engine;

namespace Bench.Budgets;

/// <summary>5,000 objects that are called every frame, and a window of 1,000 parts that is deactivated and activated.</summary>
sealed class Tree : Budget
{
    sealed class Walker : Component, IFrame
    {
        public void OnFrame() => Object.Position += new System.Numerics.Vector3(.01f, 0, 0);
    }

    sealed class Rester : Component;

    public override IEnumerable<Line> Measure()
    {
        using var game = new HeadlessHost(() => new SceneObject(null, [.. Enumerable.Range(0, 5000).Select(_ => (SceneObject)new Walker())]));
        game.Run(2);
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        game.Run(2);
        yield return new(GC.GetAllocatedBytesForCurrentThread() - garbage, 0, "bytes of garbage in two seconds of 5000 objects that move");
        yield return new(Median(200, () => game.Run()), .5, "ms a frame of them");

        var window = new SceneObject(null, [.. Enumerable.Range(0, 1000).Select(_ => (SceneObject)new Rester())]);
        Scene.AllOpen[0].Root.Add(window);
        game.Run();
        yield return new(Median(200, () =>
        {
            window.Active = false;
            window.Active = true;
        }), .5, "ms to put 1000 parts to sleep and wake them");
    }

    static double Median(int times, Action action)
    {
        var all = new double[times];
        for (var i = 0; i < times; i++)
        {
            var start = Stopwatch.GetTimestamp();
            action();
            all[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(all);
        return all[times / 2];
    }
}
