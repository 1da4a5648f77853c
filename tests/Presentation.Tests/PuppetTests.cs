namespace Presentation.Tests;

public sealed class PuppetTests : IDisposable
{
    static readonly Dictionary<string, Func<PuppetClip>> _clips = new()
    {
        ["idle"] = () => new(2, []), ["in"] = () => new(1, []), ["out"] = () => new(1, []), ["hop"] = () => new(.5, []), ["sing"] = () => new(1, []),
    };

    readonly Puppet _puppet = new() { Clips = _clips };
    HeadlessHost? _game;

    public void Dispose() => _game?.Dispose();

    void Open(params Component[] parts)
    {
        _puppet.Object.Attach(parts);
        _game = new(() => _puppet.Object);
        _game.Run(.1f);
    }

    static void Tap(ITouched what) => what.OnPointerClick(new());

    [Fact]
    public void Who_goes_on_tapping_sees_all_clips_and_begins_to_count_again()
    {
        var changer = new SkeletonOnClickCounterChanger { _onClickState = "hop", animationsOnMaxClick = ["hop", "sing"] };
        Open(changer);
        Tap(changer);
        _game!.Run(.3f);
        Tap(changer);
        _game.Run(.3f);
        Assert.Equal("hop", _puppet.Playing());            // the second tap has started the clip again
        Tap(changer);
        _game.Run(.6f);
        Assert.Equal("sing", _puppet.Playing());
        Tap(changer);
        _game.Run(1.1f);
        Assert.Equal("idle", _puppet.Playing());
        Tap(changer);
        Tap(changer);
        Assert.Equal("hop", _puppet.Playing());
        _game.Run(.6f);
        Assert.Equal("idle", _puppet.Playing());
    }

    [Fact]
    public void What_plays_while_it_is_held_ends_when_it_is_let_go()
    {
        ITouched changer = new SkeletonOnClickStateChanger { _onClickState = "sing", playOnHold = true };
        Open((Component)changer);
        changer.OnPointerHeld(new());
        _game!.Run(3);
        Assert.Equal("sing", _puppet.Playing());
        changer.OnPointerUp(new());
        changer.OnPointerClick(new());
        Assert.Equal("idle", _puppet.Playing());
    }

    [Fact]
    public void Somebody_comes_when_the_place_is_playable_and_flees_from_a_tap()
    {
        var changer = new SkeletonInOutStateChanger { _animation = _puppet, _collider = new(), _minIdleTime = 4, _minDisableTime = 2, _maxDisableTime = 2 };
        Open(changer, changer._collider);
        Assert.False(_puppet.Enabled);
        new LevelBecamePlayableEvent(true).Invoke();
        _game!.Run(1.2f);
        Assert.Equal((true, "idle"), (_puppet.Enabled, _puppet.Playing()));
        Tap(changer);
        Assert.Equal(("out", false), (_puppet.Playing(), changer._collider.Enabled));
        _game.Run(1.2f);
        Assert.False(_puppet.Enabled);
        _game.Run(2);
        Assert.Equal((true, "in"), (_puppet.Enabled, _puppet.Playing()));
        _puppet.Object.Active = false;
        _puppet.Object.Active = true;
        _game.Run(1.5f);
        Assert.Equal((true, "idle", true), (_puppet.Enabled, _puppet.Playing(), changer._collider.Enabled));
        Assert.Empty(_game.Errors);
    }
}
