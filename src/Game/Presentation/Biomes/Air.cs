namespace Qel.Vo;

/// <summary>Particles in the air of each biome: leaves, petals, snow or butterflies by day, fireflies at night.</summary>
static class Air
{
    // Slightly larger than the view when it is zoomed out.
    static readonly Vector2 _view = new(3000, 1700);

    static readonly Emitter _drifting = new(Art.fx_leaf)
    {
        Area = _view, High = (80, 260), Rise = (-70, -45), Out = (20, 60), Aim = (-20, 20), Sway = 34, Turn = (0, 360), Spin = (-70, 70), Big = (.55, .8), Life = (4, 6), Size = [0, (1, .08), (1, .92), 0],
    };
    static readonly Emitter _fluttering = Bits.Butterfly with { Area = _view, High = (30, 90), Rise = (-6, 16), Out = (40, 80), Aim = (0, 360), Sway = 60, Big = (.8, 1.1), Life = (5, 8), Size = [0, (1, .06), (1, .94), 0] };
    static readonly Emitter _glowing = new(Art.fx_spark)
    {
        Area = _view, High = (20, 120), Rise = (-8, 14), Out = (10, 30), Aim = (0, 360), Sway = 40, Tint = [0xFFF3A0, 0xE4F58A], Big = (.5, .8), Life = (3, 5),
        Size = [0, (1, .2), (.5, .35), (1, .5), (.4, .65), (1, .8), 0],
    };

    static readonly Emitter _feathers = _drifting with { Sprites = [Art.fx_feather], Every = 2.8, Rise = (-50, -35), Sway = 60, Spin = (-30, 30), Big = (.6, .8), Life = (5, 7) };
    static readonly Emitter _glints = new(Art.fx_spark) { Area = _view, High = (0, 20), Every = .5, Big = (.35, .6), Life = (.8, 1.3), Spin = (-40, 40), Size = [0, (1, .5), 0] };

    internal static SceneObject New(Biome biome) => new SceneObject(null,
    [
        Seen(byDay: true, biome switch
        {
            Biome.Autumn => _drifting with { Sprites = [Art.fx_leaf.In("orange"), Art.fx_leaf.In("sun"), Art.fx_leaf.In("berry")], Every = .45 },
            Biome.Winter => _drifting with { Sprites = [Art.fx_puff_1], Every = .12, Big = (.1, .2), Sway = 18 },
            Biome.Spring => _drifting with { Sprites = [Art.fx_petal], Every = .45 },
            Biome.Atlantis => _drifting with { Sprites = [Art.fx_ring_3], Rise = (40, 70), High = 0, Spin = 0, Every = .6, Big = (.1, .22), Sway = 14 },
            _ => _fluttering with { Every = 2.6 },
        }),
        biome == Biome.Winter ? Seen(byDay: false, _drifting with { Sprites = [Art.fx_puff_1], Every = .12, Big = (.1, .2), Sway = 18 }) : Seen(byDay: false, _glowing with { Every = .3 }),
    ]).With(new FollowsView());

    /// <summary>Extra particles. Each visit to a place shows one of them.</summary>
    internal static SceneObject[] Guests(Biome biome) => [.. Visiting(biome).Select(guest => new SceneObject(null, [Seen(byDay: true, guest)]).With(new FollowsView()).Hidden())];

    static Emitter[] Visiting(Biome biome) => biome switch
    {
        Biome.Autumn => [_feathers, _fluttering with { Every = 3.4 }],
        Biome.Winter => [_feathers, _glints],
        Biome.Spring => [_feathers, _fluttering with { Every = 2.2 }, _glints],
        Biome.Atlantis => [_glints, _drifting with { Sprites = [Art.fx_ring_3], Rise = (90, 120), High = 0, Spin = 0, Every = 1.6, Big = (.3, .5), Sway = 22 }],
        _ => [_feathers, _drifting with { Sprites = [Art.fx_petal], Every = 1.1 }, _drifting with { Every = 1.4 }],
    };

    static Particles Seen(bool byDay, Emitter emitter) =>
        new Particles { Effect = new(10) { Loop = true, Over = [emitter] }, Layer = SortingLayers.Sky }.With(new DaytimeParticleEffect { _isDayEffect = byDay });
}
