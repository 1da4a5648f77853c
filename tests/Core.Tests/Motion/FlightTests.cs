/*
 * Tests movement: Bezier curves, chases after a moving target, flights on a stopped clock,
 * components that watch or correct an object's motion, RoutinesEndWaiter and scrolling lists. Bird
 * and egg share a parent while the nest stands alone, so a test can turn the parent without
 * touching the nest. Each test starts a motion, advances the host by frames or seconds and
 * compares positions with a small tolerance. Dispose ends the host after each test.
 */
namespace Core.Tests.Motion;

public sealed class FlightTests : IDisposable
{
    readonly SceneObject _nest = new(), _bird = new(), _egg = new();
    readonly HeadlessHost _game;

    public FlightTests()
    {
        _game = new(() => Layers([new SceneObject(null, [_bird, _egg]), _nest]));
        _game.Run();
        _nest.Position = new(5, 0, 0);
    }

    public void Dispose() => _game.Dispose();

    static void Near(Vector3 expected, Vector3 found) => Assert.True(Vector3.Distance(expected, found) < 1e-4f, $"{found} instead of {expected}");

    [Fact]
    public void A_curve_starts_and_ends_where_it_should()
    {
        var (start, end) = (new Vector3(1, 2, 3), new Vector3(5, 5, 3));
        for (var i = 0; i < 50; i++)
        {
            var curve = BezierCurve.GenerateRandomCurve(start, end, 2);
            Assert.Equal((start, end), (curve.CalculatePoint(0), curve.CalculatePoint(1)));
            // The middle of a cubic Bezier curve weighs its four points 1, 3, 3 and 1, divided by
            // 8.
            Near((curve.P0 + 3 * curve.P1 + 3 * curve.P2 + curve.P3) / 8, curve.CalculatePoint(.5f));
            Assert.InRange(Vector3.Distance(start, curve.P1), 0, 2.001f);
            // The first control point lies square to the line from start to end, at most 2 away
            // from the start, so the curve bends sideways and does not run ahead.
            Assert.Equal(0, Vector3.Dot(curve.P1 - start, end - start), 1e-4);
        }
        // Without an offset the control points fall on the ends, which gives a straight line. With
        // equal ends there is no direction to be square to, and all four points must coincide.
        Assert.Equal(new(start, start, end, end), BezierCurve.GenerateRandomCurve(start, end, 0));
        Assert.Equal(new(start, start, start, start), BezierCurve.GenerateRandomCurve(start, start, 2));
        var back = BezierCurve.GenerateRandomCurveWithBackOffset(start, end, 0, 5);
        // The way from start to end is (4, 3) with length 5, so 5 steps back from (1, 2) lead to
        // (-3, -1).
        Near(new(-3, -1, 3), back.P1);
        Near((start + end) / 2, back.P2);
    }

    /// <summary>Columns: what the target does during the chase, and where the chaser ends.</summary>
    [Theory]
    [InlineData("rests", 5)]
    [InlineData("runs", 9)]
    [InlineData("vanishes", 7)]
    public void A_chase_ends_at_its_target(string target, float end)
    {
        // OutBack by itself shoots past its goal. The check of farthest demands that the chaser
        // never gets beyond the place where it ends.
        _bird.DOChase(_nest, .5f).Ease(Ease.OutBack);
        var farthest = 0f;
        for (var i = 0; i < 40; i++)
        {
            if (i == 10 && target != "rests") _nest.Position = new(7, 0, 0);
            // The nest was moved to 7 two rounds earlier, so the chaser must finish at the last
            // place it knew.
            if (i == 12 && target == "vanishes") _nest.Destroy();
            if (i == 14 && target == "runs") _nest.Position = new(9, 0, 0);
            _game.Run();
            farthest = MathF.Max(farthest, _bird.WorldPosition.X);
        }
        Near(new(end, 0, 0), _bird.WorldPosition);
        Assert.Equal(end, farthest, 1e-4);
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void A_chase_can_stop_in_front()
    {
        // The nest is at 5 and the bird stops one unit before it, at 4.
        _bird.DOChase(_nest, 1, .5f);
        // The egg follows the bird while the bird itself still flies. At the end its x is 4 for
        // the bird, 5 for the nest and 1 for the offset, 10 in all.
        _egg.DOLocalChase(_bird, .5f, _nest, 1, 2);
        _game.Run(1);
        Near(new(4, 0, 0), _bird.WorldPosition);
        Near(new(10, 2, 0), _egg.Position);                  // the sum of both places and the offset
    }

    [Fact]
    public void Rewards_fly_while_the_game_stands_still()
    {
        Clock.Stopped = true;
        _bird.DOMoveCurvedFromTo(new(1, 1, 0), new(3, 3, 0), .3f, 1);
        _egg.DOChase(_nest, .3f);
        _game.Run(.5f);
        Near(new(3, 3, 0), _bird.WorldPosition);
        // A chase obeys the stopped clock, so the egg has not left its place, while the curved
        // flight beside it has finished.
        Near(default, _egg.WorldPosition);

        _egg.Destroy();
        _game.Run();
        Assert.Equal("transform", Assert.Throws<ArgumentNullException>(() => _egg.DOBezierCurveMove(default, 1)).ParamName);
    }

    [Fact]
    public void A_thing_tells_how_it_moved()
    {
        var (move, upright) = (new ObjectMoveDirection(), new GlobalRotationLock());
        _bird.Attach(move, upright);
        // Turns the parent by 90 degrees. The lock must cancel this for the bird, and the motion
        // below must still be told in world directions.
        _bird.Parent!.Angles = new(0, 0, 90);
        _game.Run();
        Assert.False(move.IsMoving);
        _bird.WorldPosition += new Vector3(2, 0, 0);
        _game.Run();
        // The vector points back to where the bird came from: a step of +2 in x is told as -2.
        Near(new(-2, 0, 0), move.MoveVector);
        Near(new(-1, 0, 0), move.MoveDirectionNormalized);
        Near(default, _bird.WorldAngles);
        _game.Run();
        Assert.False(move.IsMoving);
    }

    [Fact]
    public void The_last_of_several_routines_ends_the_wait()
    {
        var holder = new GlobalRotationLock();
        _nest.Attach(holder);
        var waiter = new RoutinesEndWaiter(holder);
        var ended = 0;
        waiter.OnEnded += () => ended++;
        waiter.StartWaiting();
        // With no routines the wait is over at once, but the event is not raised.
        Assert.Equal((true, 0), (waiter.IsEnded, ended));

        foreach (var seconds in new[] { .3f, .1f, 0 }) waiter.AddRoutine(Take(seconds));
        // A routine that fails must count as ended, or the wait would never finish.
        waiter.AddRoutine(Fail());
        waiter.StartWaiting();
        _game.Run(.2f);
        // After .2 seconds the routine of .3 seconds is still running, so those that ended earlier
        // must not have raised the event.
        Assert.Equal((false, 0), (waiter.IsEnded, ended));
        _game.Run(.2f);
        Assert.Equal((true, 1), (waiter.IsEnded, ended));
        Assert.Single(_game.Errors);

        // A routine of a cleared wait does not end the next one.
        waiter.Clear();
        waiter.AddRoutine(Take(.1f));
        waiter.StartWaiting();
        waiter.Clear();
        waiter.AddRoutine(Take(.3f));
        waiter.StartWaiting();
        _game.Run(.2f);
        // By now the cleared routine's .1 seconds have passed. Had it been counted, the new wait
        // would have ended too early.
        Assert.Equal((false, 1), (waiter.IsEnded, ended));
        _game.Run(.2f);
        Assert.Equal((true, 2), (waiter.IsEnded, ended));

        static IEnumerator<Wait> Take(float seconds)
        {
            // With 0 it yields nothing and ends at its first step, which covers a routine that is
            // over as soon as it starts.
            if (seconds > 0) yield return Wait.Seconds(seconds);
        }

        static IEnumerator<Wait> Fail()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException("lost");
        }
    }

    [Fact]
    public void A_list_scrolls_to_one_of_its_parts()
    {
        // Twenty eggs of 100 make a row of 2000 in a window of 300, so egg 10 can reach the middle
        // but egg 19 cannot.
        SceneObject[] eggs = [.. Enumerable.Range(0, 20).Select(_ => new Picture().Size(100, 100).Object)];
        var list = Scroll(Row(0, eggs)).Size(300, 100);
        Scene.AllOpen[0].Root.Add(new Canvas().Holding([list.At(Side.Centre)]));
        _game.Run();
        list.SnapTo(eggs[10]);
        _game.Run();
        Assert.Equal(Centre(list), Centre(eggs[10]), 1f);

        Clock.Stopped = true;
        // Scrolling must go on although the clock is stopped. The check after .1 seconds shows
        // that the list is already moving.
        list.ScrollTo(eggs[19], .2f);
        _game.Run(.1f);
        Assert.NotEqual(Centre(list), Centre(eggs[10]), 1f);
        _game.Run(.4f);
        Assert.Equal(Centre(list) + 100, Centre(eggs[19]), 1f);      // the list ends at the last egg, which stays beside the middle

        static float Centre(IPart part) => part.Object.Rect.WorldArea.Centre.X;
    }
}
