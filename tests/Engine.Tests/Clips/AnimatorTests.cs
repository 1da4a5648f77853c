namespace Engine.Tests;

using static Engine.Words;

public sealed class AnimatorTests
{
    readonly SceneObject _part = new();
    readonly Picture _picture = new();
    readonly List<string> _heard = [];
    readonly Animator _animator;
    int _made;

    public AnimatorTests()
    {
        _animator = new() { ["open"] = Open, ["idle"] = () => [_part.Turn(0, (90, .1))], ["nothing"] = () => [Call(0, () => _heard.Add("called"))] };
        _part.Attach(_animator, _picture);
    }

    Clip Open()
    {
        _made++;
        return [_part.Scale(0, (1.2, .2), (1, .4)), _part.Show(1), _picture.Change((new("duck-1"), 0), (new("duck-2"), .3)), Call(.1, () => _heard.Add("early")), Call(.4, () => _heard.Add("late"))];
    }

    HeadlessHost Game() => new(() => new(null, [_part]));

    async void Listen(Ongoing play, string name)
    {
        await play.End;
        _heard.Add(name);
    }

    [Fact]
    public void A_clip_shows_its_first_pose_at_once_and_keeps_its_last()
    {
        using var game = Game();
        Listen(_animator.Play("open"), "over");
        Assert.Equal((0, "duck-1"), (_part.Scale.X, _picture.Sprite.Name));
        game.Run(.2f);
        Assert.Equal(1.2f, _part.Scale.X, .01f);
        game.Run(.5f);
        Assert.Equal((1, "duck-2"), (_part.Scale.X, _picture.Sprite.Name));
        Assert.Equal(["early", "late", "over"], _heard);
        Assert.False(_animator.IsPlaying);
    }

    [Fact]
    public void A_clip_played_backwards_begins_at_its_end_and_makes_its_calls()
    {
        using var game = Game();
        Listen(_animator.Play("open", speed: -2), "over");
        Assert.Equal(1, _part.Scale.X);
        game.Run(.25f);
        Assert.Equal((0, "duck-1"), (_part.Scale.X, _picture.Sprite.Name));
        Assert.Equal(["late", "early", "over"], _heard);
        _animator.Play("open");
        Assert.Equal(1, _made);
    }

    [Theory]
    [InlineData("replaced")]
    [InlineData("stopped")]
    [InlineData("asleep")]
    [InlineData("destroyed")]
    [InlineData("played asleep")]
    [InlineData("unknown")]
    [InlineData("without length")]
    public void Code_that_waits_for_a_clip_continues_however_it_ended(string how)
    {
        using var game = Game();
        if (how == "played asleep") _part.Active = false;
        Listen(_animator.Play(how switch { "unknown" => "sing", "without length" => "nothing", _ => "idle" }, loop: how != "without length"), "over");
        game.Run(.35f);
        if (how == "replaced") _animator.Play("open");
        if (how == "stopped") _animator.Stop();
        if (how == "asleep") _part.Active = false;
        if (how == "destroyed") _part.Destroy();
        game.Run();
        Assert.Equal(how == "without length" ? ["called", "over"] : ["over"], _heard);
        Assert.Equal(how == "unknown" ? 1 : 0, game.Errors.Count);
        Assert.Equal(how == "replaced", _animator.IsPlaying);
    }

    [Fact]
    public void A_clip_whose_last_pose_deactivates_its_object_still_makes_its_last_call()
    {
        using var game = Game();
        _animator["close"] = () => [_part.Show(1, (0, .2)), Call(.2, () => _heard.Add("closed"))];
        Listen(_animator.Play("close"), "over");
        game.Run(.4f);
        Assert.False(_part.Active);
        Assert.Equal(["over", "closed"], _heard);
    }

    [Fact]
    public void The_default_clip_loops_on_activation_unless_another_one_plays()
    {
        using var game = Game();
        _part.Active = false;
        _animator.Default = "idle";
        _part.Active = true;
        game.Run(.55f);
        Assert.True(_animator.IsPlaying);
        Assert.InRange(_part.Angles.Z, 1, 89);
    }
}
