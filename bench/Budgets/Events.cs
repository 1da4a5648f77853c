using System.Diagnostics;
using Qel.Events;

namespace Bench.Budgets;

/// <summary>An event with 1,000 observers, compared with a plain list of the same delegates.</summary>
sealed class Events : Budget
{
    const int Observers = 1000, Rounds = 2000, Raises = 50;

    sealed class Rung : EventBase;

    sealed class Listener : Engine.Component
    {
        int _heard;

        internal void Hear(Rung e) => _heard++;
    }

    public override IEnumerable<Line> Measure()
    {
        var listeners = Enumerable.Range(0, Observers).Select(_ => new Listener()).ToList();
        List<Action<Rung>> plain = [.. listeners.Select(listener => (Action<Rung>)listener.Hear)];
        foreach (var listener in listeners) listener.On<Rung>(listener.Hear);
        var rung = new Rung();

        // Takes turns, so that both run under the same conditions. The first half warms up.
        List<double> ofBus = new(Rounds), ofList = new(Rounds);
        long garbage = 0;
        for (var round = 0; round < Rounds * 2; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            for (var i = 0; i < Raises; i++) rung.Invoke();
            var between = Stopwatch.GetTimestamp();
            for (var i = 0; i < Raises; i++) Call(plain, rung);
            var end = Stopwatch.GetTimestamp();
            if (round < Rounds) continue;
            garbage += GC.GetAllocatedBytesForCurrentThread() - before;
            ofBus.Add(between - start);
            ofList.Add(end - between);
        }
        foreach (var listener in listeners) EventObserversDisposer.ClearEventObservers(listener);
        yield return new(garbage, 0, "bytes of garbage");
        yield return new(Median(ofBus) / Median(ofList), 3, $"times a plain list, which takes {Median(ofList) / Raises * 1e6 / Stopwatch.Frequency:0.00} µs");
    }

    static void Call(List<Action<Rung>> plain, Rung rung)
    {
        foreach (var handler in plain) handler(rung);
    }

    static double Median(List<double> times) => times.Order().ElementAt(times.Count / 2);
}
