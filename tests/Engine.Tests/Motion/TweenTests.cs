/*
 * Checks when tweens start, step, end and let waiting code go on, by moving one part in a headless
 * game. The constructor makes the game before a test makes its tweens, and each test takes it over
 * with using, so that it is closed at the end. Times are in seconds, and most runs last a little
 * longer than the tween, so that it is surely over.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class TweenTests
{
    readonly SceneObject _part = new();
    readonly HeadlessHost _game;

    public TweenTests() => _game = new(() => new(null, [_part]));

    /// <summary>
    /// The scale is set to 0 after the tween is made but before its delay is over, so 0 is the
    /// start it must read. Restart goes back to that 0 at once, and does not read the present scale
    /// of 1 as a new start.
    /// </summary>
    [Fact]
    public void The_start_is_read_when_it_begins_and_kept_for_each_restart()
    {
        using var game = _game;
        var tween = _part.ScaleTo(1, .2f).Delay(.1f);
        _part.Scale = Vector3.Zero;
        game.Run(.1f);
        Assert.Equal(0, _part.Scale.X, .2f);
        game.Run(.3f);
        Assert.True(tween.IsOver);
        Assert.Equal(Vector3.One, _part.Scale);

        tween.Restart();
        Assert.Equal(Vector3.Zero, _part.Scale);
        Assert.False(tween.IsOver);
        game.Run(.4f);
        Assert.Equal(Vector3.One, _part.Scale);
    }

    /// <summary>
    /// The wait is as long as the tween, so one frame lost at the start would leave the part short
    /// of 3 when it is read. The −1 would show that the routine never got there.
    /// </summary>
    [Fact]
    public void A_tween_made_in_a_frame_moves_in_that_frame_and_is_over_before_an_equal_wait()
    {
        using var game = _game;
        var seen = -1f;
        Routine.Start(Steps());
        game.Run(.5f);
        Assert.Equal(3, seen);

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Frame;
            _part.MoveTo(new(3, 0, 0), .3f);
            yield return Wait.Seconds(.3f);
            seen = _part.Position.X;
        }
    }

    /// <summary>
    /// OnComplete is heard for a natural end alone, OnEnd for all five, and the waiting routine
    /// goes on after both. A setter that throws ends the tween, so the error is logged once and not
    /// in each frame.
    /// </summary>
    [Theory]
    [InlineData("completed")]
    [InlineData("killed")]
    [InlineData("owner destroyed")]
    [InlineData("killed inside")]
    [InlineData("fails")]
    public void Code_that_waits_for_a_tween_continues_however_it_ended(string how)
    {
        using var game = _game;
        List<string> heard = [];
        // Declared on its own, because the step listener below refers to the tween that is still
        // being built.
        Tween tween = null!;
        tween = Tween.Value(_part, () => 0, _ => { if (how == "fails") throw new("oh"); }, 1, .3f)
            .OnComplete(() => heard.Add("complete"))
            .OnEnd(() => heard.Add("end"))
            .OnStep(() => { if (how == "killed inside") tween.Kill(); });
        Routine.Start(Steps());
        game.Run(.1f);
        if (how == "killed") tween.Kill();
        if (how == "owner destroyed") _part.Destroy();
        game.Run(.3f);

        Assert.Equal(how == "completed" ? ["complete", "end", "on"] : ["end", "on"], heard);
        Assert.Equal(how == "fails" ? 1 : 0, game.Errors.Count);

        IEnumerator<Wait> Steps()
        {
            yield return tween;
            heard.Add("on");
        }
    }

    /// <summary>
    /// The two moves share the part without a clash, since NaN keeps each off the other's axis.
    /// "up" is killed where it stands, so the height must stay, while the others jump to their
    /// ends; for the endless swing that is its starting scale of 1.
    /// </summary>
    [Fact]
    public void All_tweens_of_a_part_end_together_and_can_jump_to_their_ends()
    {
        using var game = _game;
        var pulse = _part.ScaleTo(2, .2f).Swing();
        var move = _part.MoveTo(new(5, float.NaN, 0), 1);
        _part.MoveTo(new(float.NaN, 7, float.NaN), 1).Id("up");
        game.Run(.3f);
        Assert.True(Tween.AnyPlaying("up"));

        Tween.KillAll("up");
        var height = _part.Position.Y;
        Tween.KillAll(_part, complete: true);
        game.Run(.5f);
        Assert.True(pulse.IsOver && move.IsOver && !Tween.AnyPlaying(_part));
        Assert.Equal(new(5, height, 0), _part.Position);
        Assert.InRange(height, 1, 6);
        Assert.Equal(Vector3.One, _part.Scale);
    }

    /// <summary>
    /// Unscaled tweens go on while the clock is stopped, but a pause holds them too. Once both are
    /// lifted, the two held tweens finish.
    /// </summary>
    [Fact]
    public void Stopped_game_time_stops_only_tweens_on_game_time()
    {
        using var game = _game;
        var (still, moving, paused) = (_part.MoveTo(Vector3.One, .2f), _part.ScaleTo(3, .2f).Unscaled(), _part.TurnTo(Vector3.One, .2f).Unscaled());
        paused.Paused = true;
        Clock.Stopped = true;
        game.Run(.3f);
        Assert.Equal((false, true, false), (still.IsOver, moving.IsOver, paused.IsOver));
        paused.Paused = Clock.Stopped = false;
        game.Run(.3f);
        Assert.True(still.IsOver && paused.IsOver);
    }

    /// <summary>
    /// From 350 to 10 the short way is 20 degrees through 360, so halfway the remainder is near 0;
    /// the long way would show about 180. At the end the angle is 10 and not 370.
    /// </summary>
    [Fact]
    public void Angles_go_the_short_way_and_end_at_the_target()
    {
        using var game = _game;
        _part.Angles = new(0, 180, 350);
        _part.TurnTo(new(float.NaN, float.NaN, 10), .2f).Ease(Ease.Linear);
        game.Run(.1f);
        Assert.InRange(MathF.IEEERemainder(_part.Angles.Z, 360), -2, 2);
        game.Run(.2f);
        Assert.Equal(new(0, 180, 10), _part.Angles);
    }

    /// <summary>
    /// The same seed gives the same next number, so an equal draw after the shakes proves that they
    /// took none from the game's sequence. The widest step must come near the strength of .5
    /// without passing it.
    /// </summary>
    [Fact]
    public void A_shake_ends_where_it_began_and_uses_none_of_the_games_random_numbers()
    {
        using var game = _game;
        Chance.Seed(3);
        var next = Chance.Between();
        Chance.Seed(3);
        var widest = 0f;
        _part.ShakePlace(.5f, .4f).OnStep(() => widest = MathF.Max(widest, _part.Position.Length()));
        _part.ShakeScale(.2f, .4f);
        game.Run(.5f);
        Assert.InRange(widest, .3f, .5f);
        Assert.Equal((Vector3.Zero, Vector3.One), (_part.Position, _part.Scale));
        Assert.Equal(next, Chance.Between());
    }

    /// <summary>
    /// Each loop lasts .5 seconds, so the first second takes all of them through two rounds and
    /// gets one-time allocations out of the way. The second one may then allocate 1000 bytes at
    /// most, about one for each sequence.
    /// </summary>
    [Fact]
    public void A_thousand_tweens_make_no_garbage()
    {
        using var game = _game;
        for (var i = 0; i < 1000; i++) new Sequence(_part).Append(_part.MoveTo(new(i, 0, 0), .3f)).Call(() => { }).Append(_part.ScaleTo(2, .2f)).Loop();
        game.Run(1);
        var before = GC.GetAllocatedBytesForCurrentThread();
        game.Run(1);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);
    }
}
