using System.Numerics;
using static Engine.Words;

namespace Engine.Tests;

public sealed class ParticlesTests
{
    static readonly Emitter Drop = new(new Sprite("fx-drop")) { Life = .5, Burst = 100 };

    readonly Particles _particles = new();
    readonly SceneObject _part;

    public ParticlesTests() => _part = _particles.Object;

    HeadlessHost Game(Effect effect)
    {
        _particles.Effect = effect;
        return new(() => new(null, [new Camera(), _part]));
    }

    [Theory]
    [InlineData("by itself", .75)]
    [InlineData("stopped", .5)]
    [InlineData("cleared", .2)]
    [InlineData("asleep", .2)]
    [InlineData("destroyed", .2)]
    [InlineData("played again", .2)]
    [InlineData("played asleep", 0)]
    [InlineData("out of sight", .75)]
    public void An_effect_ends_with_its_last_particle(string how, double after)
    {
        using var game = Game(new(.3) { Over = [Drop with { Count = 4, During = .33 }] });
        if (how == "out of sight") _part.Position = new(90, 0, 0);
        if (how == "played asleep") _part.Active = false;
        var play = _particles.Play();
        var over = double.NaN;
        play.End.ContinueWith(_ => over = Clock.Seconds, TaskContinuationOptions.ExecuteSynchronously);
        game.Run(.19f);
        if (how == "stopped") _particles.Stop();
        if (how == "cleared") _particles.Stop(clear: true);
        if (how == "asleep") _part.Active = false;
        if (how == "destroyed") _part.Destroy();
        if (how == "played again") _particles.Play();
        game.Run(1);
        Assert.Equal(how == "stopped" ? .67 : after, over, .04);
        Assert.False(_particles.IsPlaying);
    }

    [Fact]
    public void A_loop_goes_on_until_it_is_stopped_and_rests_outside_the_view()
    {
        using var game = Game(new(.2) { Loop = true, Behind = [Drop with { Every = .1 }] });
        game.Run(3);
        Assert.InRange(Alive.Length, 4, 6);

        var (place, count) = (Alive[0].Place, Alive.Length);
        _part.Position = new(90, 0, 0);
        game.Run(1);
        Assert.Equal((place, count), (Alive[0].Place, Alive.Length));

        _particles.Stop();
        game.Run(.6f);
        Assert.False(_particles.IsPlaying);
    }

    [Theory]
    [InlineData(false, null, false)]
    [InlineData(true, null, true)]
    [InlineData(false, true, true)]
    [InlineData(true, false, false)]
    public void An_effect_in_a_window_runs_while_game_time_is_stopped(bool inWindow, bool? unscaled, bool goesOn)
    {
        _particles.Effect = new(1) { Over = [Drop] };
        if (unscaled is { } set) _particles.Unscaled = set;
        using var game = new HeadlessHost(() => inWindow ? new Canvas().Holding([_part]) : _part);
        game.Run(.1f);
        Clock.Stopped = true;
        game.Run(1);
        Assert.Equal(goesOn, !_particles.IsPlaying);
    }

    [Fact]
    public void Flying_particles_stay_behind_when_their_object_moves_and_resting_ones_move_along()
    {
        using var game = Game(new(1) { Over = [Drop.In("flies")], On = [Drop.In("on")], Under = [new Emitter(new Sprite("fx-glow", "stands")) { Life = 2 }] });
        game.Run(.1f);
        _part.Position = new(3, 0, 0);
        game.Run(.1f);
        var places = new Dictionary<string, float>();
        foreach (var p in Alive)
        {
            ref readonly var stream = ref _particles.Playing!.Streams[p.Stream];
            places[stream.Nature.Sprites[0].Palette!] = MathF.Round(Vector2.Transform(Particles.PlaceOf(p, stream, _particles.Stand), _particles.Stand).X);
        }
        Assert.Equal(new() { ["flies"] = 0, ["on"] = 3, ["stands"] = 3 }, places);
    }

    [Fact]
    public void Directions_are_spread_evenly_over_emitters_that_differ_in_their_pictures()
    {
        using var game = Game(new(1) { Over = [Drop with { Count = 3 }, Drop.In("rose") with { Count = 3 }, Drop.In("leaf") with { Count = 3 }] });
        game.Run();
        var angles = Alive.ToArray().Select(p => (MathF.Atan2(p.Speed.Z, p.Speed.X) * 180 / MathF.PI + 360) % 360).Order().ToList();
        var gaps = angles.Select((angle, i) => ((i + 1 < angles.Count ? angles[i + 1] : angles[0] + 360) - angle));
        Assert.All(gaps, gap => Assert.InRange(gap, 10, 70));
    }

    [Fact]
    public void Falling_particles_land_and_bounce_less_and_less()
    {
        using var game = Game(new(1) { Over = [new Emitter(new Sprite("fx-chip")) { High = 100, Fall = 1500, Land = .5, Life = 3 }] });
        List<float> heights = [];
        for (var i = 0; i < 120; i++)
        {
            game.Run();
            heights.Add(Alive[0].Place.Z);
        }
        Assert.All(heights, height => Assert.InRange(height, 0, 100));
        Assert.InRange(heights.Skip(25).Max(), 10, 30);
        Assert.All(heights.Skip(90), height => Assert.Equal(0, height));
    }

    [Fact]
    public void Spare_particles_are_left_out_beyond_the_limit_and_nothing_makes_garbage()
    {
        var crowd = Drop with { Count = 260, Life = 9 };
        using var game = Game(new(1) { Over = [crowd, crowd with { Count = 5, Spare = true }, crowd with { Count = 7 }] });
        game.Run(.1f);
        Assert.Equal(267, Alive.Length);
        var before = GC.GetAllocatedBytesForCurrentThread();
        game.Run(1);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);
    }

    ReadOnlySpan<Particle> Alive => _particles.Playing!.Alive;
}
