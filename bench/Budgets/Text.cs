using System.Diagnostics;
using System.Numerics;
using Engine;

namespace Bench.Budgets;

/// <summary>Layout and drawing of 100 labels with 3,000 letters, all of which change in every frame.</summary>
sealed class Text : Budget
{
    const int Labels = 100, Frames = 400, WarmUp = 200;

    public override IEnumerable<Line> Measure()
    {
        foreach (var ink in (Colour?[])[null, 0x512C22])
        {
            var labels = new Labelling(ink);
            if (new DesktopHost("text").Run(() => labels) != 0) yield break;
            yield return new(labels.Times.Order().ElementAt(labels.Times.Count / 2), 1, ink == null ? "ms a frame" : "ms a frame, outlined");
            yield return new(labels.Garbage, 0, "bytes of garbage");
        }
    }

    sealed class Labelling(Colour? ink) : Component, IFrame
    {
        readonly Engine.Text[] _labels = [.. Enumerable.Range(0, Labels).Select(_ => new Engine.Text { Size = 16, Outline = ink })];
        readonly string[] _contents = [.. Enumerable.Range(0, 64 * Labels).Select(i => $"{i * 7919 % 1000000:000000} merge three birds {i % 97:00} ok")];
        readonly Batcher _to = new();
        int _frame;

        internal List<double> Times { get; } = new(Frames);
        internal long Garbage { get; private set; }

        public void OnFrame()
        {
            var (start, garbage) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            for (var i = 0; i < Labels; i++)
            {
                _labels[i].Content = _contents[_frame % 64 * Labels + i];
                _labels[i].Measure(250);
                _to.Placement = Matrix3x2.CreateTranslation(160 + i % 4 * 320, 700 - i / 4 * 28);
                _labels[i].Draw(_to);
            }
            if (_frame++ >= WarmUp)
            {
                Times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
                Garbage += GC.GetAllocatedBytesForCurrentThread() - garbage;
            }
            _to.Clear();
            if (_frame == WarmUp + Frames) App.Quit();
        }
    }
}
