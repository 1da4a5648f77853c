using System.Diagnostics;
using Engine;

namespace Bench.Budgets;

/// <summary>Time to mix sounds, and to make a sound when it is played for the first time.</summary>
sealed class Sound : Budget
{
    const int Voices = 24, Rounds = 500;

    public override IEnumerable<Line> Measure()
    {
        var book = Speaker.Recordings.Book;
        var click = book.Find("ButtonClick")!;
        for (var i = 0; i < 30; i++) Recording.Of(click);

        yield return new(Milliseconds(() => Recording.Of(book.Find("MergeObjects")!)), 20, "ms until an effect is heard for the first time");
        yield return new(Milliseconds(() => Recording.Of(book.Find("Background_1")!)), 1500, "ms until music begins");
        yield return Mixing(Recording.Of(book.Find("Rain")!));
    }

    // Sound cards ask for about ten milliseconds at a time.
    static Line Mixing(Recording recording)
    {
        var mixer = new Mixer();
        for (var i = 0; i < Voices; i++) mixer.Add(new Voice(recording, loops: true) { Volume = .1f, Pitch = 1 + i * .01f });
        var buffer = new float[2 * Recording.Rate / 100];
        for (var i = 0; i < Rounds; i++) mixer.Mix(buffer);
        var time = Milliseconds(() => { for (var i = 0; i < Rounds; i++) mixer.Mix(buffer); });
        return new(time / Rounds, .5, $"ms for 10 ms of {Voices} sounds at once");
    }

    static double Milliseconds(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
