/*
 * Checks the two times the engine keeps: game time, which Clock.Stopped halts, and real time,
 * which goes on. The frames come from Loop.Frame or from the Run of a HeadlessHost, so seconds and
 * days pass without waiting. The last test hangs a stream and a timer on the two times and
 * compares the order in which they fire.
 */
using Engine;
using R3;

namespace Engine.Tests;

public sealed class ClockTests
{
    [Fact]
    public void A_long_frame_counts_as_a_tenth_of_a_second_and_stopped_time_stands()
    {
        using var game = new HeadlessHost(() => new SceneObject());
        // Three seconds in one frame are cut to .1 on both times. The next frame of .05 comes
        // while game time is stopped, so it reaches only RealSeconds, which becomes .15.
        Loop.Frame(3);
        Assert.Equal((.1, .1), (Clock.Seconds, Clock.RealSeconds), new Near());
        Clock.Stopped = true;
        Loop.Frame(.05f);
        Assert.Equal((.1, .15), (Clock.Seconds, Clock.RealSeconds), new Near());
        Assert.Equal(0, Clock.Delta);
    }

    [Fact]
    public void A_test_moves_the_date_with_its_frames_or_by_days()
    {
        using (var game = new HeadlessHost(() => new SceneObject()))
        {
            var morning = Clock.Real.GetUtcNow();
            game.Run(60);
            Assert.Equal(60, (Clock.Real.GetUtcNow() - morning).TotalSeconds, .1);
            // Setting Now moves the date at once. The day is 3 after adding two, so the host's own
            // date has to begin on the first of a month.
            game.Now = morning.AddDays(2);
            game.Run(1);
            Assert.Equal(3, Clock.Real.GetUtcNow().Day);
        }
        // With the host disposed, Clock.Real must show the system's time again; five seconds of
        // difference are allowed.
        Assert.Equal(DateTimeOffset.UtcNow.ToUnixTimeSeconds(), Clock.Real.GetUtcNow().ToUnixTimeSeconds(), 5.0);
    }

    [Fact]
    public void Timers_and_streams_keep_to_their_clock()
    {
        var (lines, food, seen) = (new List<string>(), 1, new List<int>());
        using var game = new HeadlessHost(() => new SceneObject());
        // The interval follows game time and the timer below follows real time. Both are due after
        // one second, so stopping the clock tells them apart.
        using var ticks = Observable.Interval(TimeSpan.FromSeconds(1)).Subscribe(_ => lines.Add("tick"));
        using var real = Clock.Real.CreateTimer(_ => lines.Add("real"), null, TimeSpan.FromSeconds(1), Timeout.InfiniteTimeSpan);
        using var sampled = Observable.EveryValueChanged(this, _ => food).Subscribe(seen.Add);
        // EveryValueChanged gives the current value on subscribing, before any frame has run.
        Assert.Equal([1], seen);
        food = 2;
        Clock.Stopped = true;
        // While the clock is stopped the real timer fires and the change of food is still seen,
        // but the interval makes no progress. The 2.1 seconds after that give exactly two ticks.
        game.Run(1.1f);
        Assert.Equal(["real"], lines);
        Assert.Equal([1, 2], seen);
        Clock.Stopped = false;
        game.Run(2.1f);
        Assert.Equal(["real", "tick", "tick"], lines);
        Assert.Empty(game.Errors);
    }

    sealed class Near : IEqualityComparer<(double, double)>
    {
        public bool Equals((double, double) x, (double, double) y) => Math.Abs(x.Item1 - y.Item1) + Math.Abs(x.Item2 - y.Item2) < 1e-6;
        /// <summary>
        /// Equality within a tolerance isn't transitive, so only a constant hash is sure to agree
        /// with Equals.
        /// </summary>
        public int GetHashCode((double, double) pair) => 0;
    }
}
