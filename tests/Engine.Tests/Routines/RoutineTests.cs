using Engine;

namespace Engine.Tests;

public sealed class RoutineTests
{
    sealed class Host : Component;

    sealed class Newborn(List<string> lines) : Component, IFrame, ILateFrame
    {
        protected override void OnStarted() => lines.Add("started");
        public void OnFrame() => lines.Add("frame");
        public void OnLateFrame() => lines.Add("late frame");
    }

    sealed class Parent(List<string> lines, bool atStart) : Component, IFrame
    {
        bool _done;
        protected override void OnStarted() { if (atStart) Make(); }
        public void OnFrame() { if (!atStart) Make(); }

        void Make()
        {
            if (_done) return;
            _done = true;
            Object.Add(new Newborn(lines));
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_part_is_started_before_its_first_frame_whenever_it_was_made(bool whileOthersStart)
    {
        var lines = new List<string>();
        using var game = new HeadlessHost(() => new Parent(lines, whileOthersStart));
        game.Run();
        game.Run();
        Assert.Equal("started", lines[0]);
    }

    [Fact]
    public void A_routine_that_puts_its_own_object_to_sleep_ends_its_step_and_cleans_up_once()
    {
        var (host, lines) = (new Host(), new List<string>());
        using var game = new HeadlessHost(() => new SceneObject(null, [host]));
        host.Run(Steps());
        game.Run();
        Assert.Equal(["rest of the step", "cleaned"], lines);

        IEnumerator<Wait> Steps()
        {
            try
            {
                host.Object.Active = false;
                lines.Add("rest of the step");
                yield return Wait.Frame;
                lines.Add("next step");
            }
            finally { lines.Add("cleaned"); }
        }
    }

    [Fact]
    public void A_routine_that_is_stopped_by_the_first_step_inside_it_ends_that_one_too()
    {
        var (host, lines) = (new Host(), new List<string>());
        using var game = new HeadlessHost(() => new SceneObject(null, [host]));
        Routine? outer = null;
        outer = host.Run(Outer());
        game.Run(.1f);
        Assert.Equal(["cleaned"], lines);

        IEnumerator<Wait> Outer()
        {
            yield return Wait.Frame;
            yield return Wait.For(Inner());
            lines.Add("outer went on");
        }

        IEnumerator<Wait> Inner()
        {
            try
            {
                outer!.Stop();
                yield return Wait.Frame;
                lines.Add("inner went on");
            }
            finally { lines.Add("cleaned"); }
        }
    }

    [Fact]
    public void Waiting_for_other_steps_costs_no_frame_of_its_own()
    {
        var (host, frames) = (new Host(), 0);
        using var game = new HeadlessHost(() => new SceneObject(null, [host]));
        var routine = host.Run(Outer());
        while (!routine.IsOver) { game.Run(); frames++; }
        Assert.Equal(2, frames);

        static IEnumerator<Wait> Outer()
        {
            yield return Wait.For(Inner());
            yield return Wait.For(Inner());
        }

        static IEnumerator<Wait> Inner()
        {
            yield return Wait.Frame;
        }
    }

    /// <summary>The routine is started between two frames. Expected: the number of steps done after each frame.</summary>
    [Theory]
    [InlineData("frame", "1 2 3 4")]
    [InlineData("end of frame", "2 3 4 5")]
    [InlineData("two frames of game time", "1 1 2 2 3")]
    [InlineData("nested without a wait", "9")]
    [InlineData("nested with a wait", "1 2 3 4")]
    [InlineData("a routine that is over", "9")]
    [InlineData("a finished task", "9")]
    [InlineData("a condition that holds", "1 2 3 4")]
    public void A_wait_costs_the_frames_that_it_says(string kind, string expected)
    {
        var (host, done, counts) = (new Host(), 0, new List<int>());
        using var game = new HeadlessHost(() => new SceneObject(null, [host]));
        host.Run(Steps());
        foreach (var _ in expected.Split(' '))
        {
            counts.Add(done);
            game.Run();
        }
        if (kind == "end of frame") counts = [.. counts.Select(count => count + 1)];
        Assert.Equal(expected, string.Join(' ', counts));

        IEnumerator<Wait> Steps()
        {
            while (done < 9)
            {
                done++;
                yield return kind switch
                {
                    "frame" => Wait.Frame,
                    "end of frame" => Wait.EndOfFrame,
                    "two frames of game time" => Wait.Seconds(1.5f / 60),
                    "nested without a wait" => Wait.For(Enumerable.Empty<Wait>().GetEnumerator()),
                    "nested with a wait" => Wait.For(Enumerable.Repeat(Wait.Frame, 1).GetEnumerator()),
                    "a routine that is over" => Routine.Start(Enumerable.Empty<Wait>().GetEnumerator()),
                    "a finished task" => Task.CompletedTask,
                    _ => Wait.Until(() => true),
                };
            }
        }
    }

    [Fact]
    public void A_routine_begun_inside_a_frame_goes_on_in_the_next_one()
    {
        var (host, lines) = (new Starter(), new List<string>());
        host.Steps = Steps();
        using var game = new HeadlessHost(() => new SceneObject(null, [host]));
        game.Run();
        Assert.Equal(["first"], lines);
        game.Run();
        Assert.Equal(["first", "second"], lines);

        IEnumerator<Wait> Steps()
        {
            lines.Add("first");
            yield return Wait.Frame;
            lines.Add("second");
        }
    }

    sealed class Starter : Component
    {
        public IEnumerator<Wait> Steps { get; set; } = null!;
        protected override void OnStarted() => Run(Steps);
    }

    [Fact]
    public void Parallel_steps_are_awaited_together_even_when_one_throws()
    {
        var (host, lines) = (new Host(), new List<string>());
        using var game = new HeadlessHost(() => new SceneObject(null, [host]));
        host.Run(All());
        game.Run(.2f);
        Assert.Equal(["begun", "slow", "all"], lines);
        Assert.Contains("no worms", Assert.Single(game.Errors));

        IEnumerator<Wait> All()
        {
            yield return Wait.For(Fail(), Slow());
            lines.Add("all");
        }

        IEnumerator<Wait> Fail()
        {
            lines.Add("begun");
            yield return Wait.Frame;
            throw new InvalidOperationException("no worms");
        }

        IEnumerator<Wait> Slow()
        {
            yield return Wait.Seconds(.1f);
            lines.Add("slow");
        }
    }

    [Fact]
    public void Deactivation_ends_routines_for_good_and_code_that_waits_for_one_continues()
    {
        var (host, other, lines) = (new Host(), new Host(), new List<string>());
        using var game = new HeadlessHost(() => new SceneObject(null, [host, other]));
        var long_ = host.Run(Long());
        other.Run(Follow());
        _ = Await();
        host.Enabled = false;                       // only frames and touches stop
        game.Run();
        Assert.Empty(lines);

        host.Object.Active = false;
        Assert.Equal(["cleaned", "awaited", "followed"], lines);
        host.Object.Active = true;
        game.Run(.1f);
        Assert.Equal(3, lines.Count);

        IEnumerator<Wait> Long()
        {
            try { while (true) yield return Wait.For(Enumerable.Repeat(Wait.Frame, 3).GetEnumerator()); }
            finally { lines.Add("cleaned"); }
        }

        IEnumerator<Wait> Follow()
        {
            yield return long_;
            lines.Add("followed");
        }

        async Task Await()
        {
            await long_.End;
            lines.Add("awaited");
        }
    }

    [Fact]
    public void A_routine_on_an_inactive_object_begins_in_the_first_frame_after_activation()
    {
        var (host, begun) = (new Host(), 0);
        host.Object.Active = false;
        using var game = new HeadlessHost(() => new SceneObject(null, [host]));
        host.Run(Steps());
        game.Run();
        host.Object.Active = true;
        Assert.Equal(0, begun);
        game.Run();
        Assert.Equal(1, begun);

        IEnumerator<Wait> Steps()
        {
            begun++;
            yield return Wait.Frame;
        }
    }

    [Fact]
    public void A_failing_condition_ends_only_its_own_routine()
    {
        var (host, frames) = (new Host(), 0);
        using var game = new HeadlessHost(() => new SceneObject(null, [host]));
        host.Run(Enumerable.Repeat(Wait.Until(() => throw new InvalidOperationException("gone")), 1).GetEnumerator());
        host.Run(Count());
        game.Run();
        Assert.Equal(2, frames);
        Assert.Single(game.Errors);

        IEnumerator<Wait> Count()
        {
            while (true)
            {
                frames++;
                yield return Wait.Frame;
            }
        }
    }

    [Fact]
    public void Tasks_go_on_inside_the_call_that_completes_them_and_workers_hand_over()
    {
        var (signal, lines) = (new TaskCompletionSource(), new List<string>());
        using var game = new HeadlessHost(() => new SceneObject());
        var main = Environment.CurrentManagedThreadId;
        _ = Listen();
        signal.SetResult();
        Assert.Equal(["signal"], lines);

        Work().Forget();
        Assert.True(SpinWait.SpinUntil(() =>
        {
            game.Run();
            return lines.Count == 2 && game.Errors.Count == 1;
        }, TimeSpan.FromSeconds(20)));
        Assert.Equal("back True", lines[1]);
        Assert.Contains("lost", game.Errors[0]);

        async Task Listen()
        {
            await signal.Task;
            lines.Add("signal");
        }

        async Task Work()
        {
            await Task.Run(() => Thread.Sleep(1));
            lines.Add($"back {Environment.CurrentManagedThreadId == main}");
            await Wait.RealSeconds(.05f);
            throw new InvalidOperationException("lost");
        }
    }
}
