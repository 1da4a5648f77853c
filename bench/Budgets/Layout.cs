using System.Diagnostics;
using Engine;
using static Engine.Words;

namespace Bench.Budgets;

/// <summary>Layout of a window with twenty cards of ten parts each: when its width changes, when one price changes, and when nothing changes.</summary>
sealed class Layout : Budget
{
    const int Frames = 400, WarmUp = 200;

    public override IEnumerable<Line> Measure()
    {
        var prices = new Engine.Text[20];
        var window = Layers([Column(10, [.. Enumerable.Range(0, 4).Select(row => Row(10, [.. Enumerable.Range(0, 5).Select(i => Card(prices[row * 5 + i] = Said("250")))]))])]).Size(900, 600);
        using var game = new HeadlessHost(() => new Canvas().Holding([window]));
        game.Run();

        yield return new(Median(i => window.Width(900 + i % 2 * 60)), 1, "ms for all of it");
        yield return new(Median(i => prices[i % 20].Content = i / 20 % 2 == 0 ? "1200" : "75") * 1000, 50, "µs for a price");
        yield return new(Median(_ => { }) * 1000, .2, "µs for nothing");
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
        {
            window.Width(900 + i % 2 * 60);
            Layouts.Settle();
        }
        yield return new(GC.GetAllocatedBytesForCurrentThread() - garbage, 0, "bytes of garbage");
    }

    static SceneObject Card(Engine.Text price) => new Picture { Slice = 32 }.Holding([Column(4, [
        new Picture().Height(60),
        new Picture().Size(20, 20).At(Side.TopRight),
        Said("Warm nest"),
        Said("A bird hatches from time to time"),
        new Button().Holding([Row(6, [new Picture().Size(30, 30), price])]).Height(40),
    ]).Fill(8)]).Grow();

    static Engine.Text Said(string text) => new() { Content = text, Size = 16 };

    static double Median(Action<int> change)
    {
        var times = new List<double>();
        for (var i = 0; i < WarmUp + Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            change(i);
            Layouts.Settle();
            if (i >= WarmUp) times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        times.Sort();
        return times[Frames / 2];
    }
}
