namespace Presentation.Tests;

public sealed class DaylightTests : IDisposable
{
    readonly GameTimeEmitter _emitter = new();
    readonly GameTimeSimulation _time;
    readonly Material _ground = new("ground"), _things = new("things") { TintShare = .5f };
    readonly HeadlessHost _game;

    public DaylightTests()
    {
        _time = new(_emitter) { flow = false };
        _game = new(() => new SceneObject(_emitter).With(_time, new DaylightSource { sharedMaterial = [_ground, _things] }));
        _game.Run(.1f);
    }

    public void Dispose() => _game.Dispose();

    void At(float hour)
    {
        _time.CurrentGameTime = new(hour);
        _game.Run();
    }

    [Theory]
    [InlineData(25.5f, 1.5f)]
    [InlineData(-1, 23)]
    [InlineData(48, 0)]
    [InlineData(-1e-7f, 0)]
    public void An_hour_is_always_one_of_a_day(float hours, float hour)
    {
        Assert.Equal(hour, new GameTime(hours).Hours);
        Assert.InRange(new GameTime(hours).Progress, 0, .9999f);
    }

    [Fact]
    public void At_noon_all_has_its_own_colours_and_at_night_things_are_seen_better_than_the_ground()
    {
        At(12);
        Assert.Equal(Colour.White, _ground.Tint);
        At(0);
        Assert.NotEqual(Colour.White, _ground.Tint);
        Assert.Equal((_ground.Tint, 1f, .5f), (_things.Tint, _ground.TintShare, _things.TintShare));
        var summer = _ground.Tint;
        Scene.First<DaylightSource>()!.SetBiome(Biome.Winter);
        _game.Run();
        Assert.NotEqual(summer, _ground.Tint);
    }

    [Fact]
    public void Time_flows_through_midnight_and_is_the_same_in_the_next_place()
    {
        At(23.9f);
        (_time.flow, _time.speed) = (true, .2f);
        _game.Run(1);
        Assert.Equal(.1f, _time.CurrentGameTime, .01f);
        Assert.Equal(_time.CurrentGameTime, new GameTimeSimulation(new()).CurrentGameTime, .001f);
    }

    [Fact]
    public void When_the_light_goes_out_materials_are_as_they_were_and_shine_anew_in_the_next_place()
    {
        At(0);
        _emitter.Object.Destroy();
        _game.Run();
        Assert.Equal((null, null, .5f), (_ground.Tint, _ground.TintShare, _things.TintShare));
        Assert.Empty(DaylightSource.Materials);
        DaylightSource.RegisterMaterial(_things);
        DaylightSource.RegisterMaterial(_things);
        Assert.Single(DaylightSource.Materials);
    }

    [Fact]
    public void What_belongs_to_the_day_or_the_night_fades_and_lit_windows_follow_the_night()
    {
        Material windows = new("windows");
        var (sun, moon) = (new Figure { Alpha = .8f }, new Figure());
        _emitter.Object.Add(sun.With(new DaytimeEffect { _isDayEffect = true }), moon.With(new DaytimeEffect()), new DaytimeMaterialEffect { _isDayEffect = true, _targetMaterial = windows });
        _game.Run(.1f);
        At(0);
        Assert.Equal((0, 1, 1f), (sun.Alpha, moon.Alpha, windows.Flatness));
        At(12);
        Assert.Equal((.8f, 0, 0f), (sun.Alpha, moon.Alpha, windows.Flatness));
        Assert.Empty(_game.Errors);
    }
}
