namespace Engine;

/// <summary>Describes particles, in picture units, degrees and seconds. Derive variants with "with": Bits.Drop with { Count = 7, High = 40 }.</summary>
public sealed record Emitter(params Sprite[] Sprites)
{
    /// <summary>Number of particles.</summary>
    public int Count { get; init; } = 1;

    /// <summary>Seconds until the first particle starts.</summary>
    public double At { get; init; }

    /// <summary>Seconds over which their starts are spread.</summary>
    public double During { get; init; }

    /// <summary>Seconds until all of them start again; 0 for never.</summary>
    public double Every { get; init; }

    /// <summary>Lifetime of each particle.</summary>
    public Spread Life { get; init; } = .4;

    /// <summary>Height above the ground at the start.</summary>
    public Spread High { get; init; }

    /// <summary>Distance from the centre at the start.</summary>
    public double From { get; init; }

    /// <summary>Starts anywhere in an oval of this width and height.</summary>
    public Vector2 Area { get; init; }

    /// <summary>Range of directions, evenly spread: 0 is right, 90 is up or away.</summary>
    public Spread Aim { get; init; } = (0, 360);

    /// <summary>Speed in the direction of Aim, where 90 is up.</summary>
    public Spread Burst { get; init; }

    /// <summary>Speed in the direction of Aim along the ground.</summary>
    public Spread Out { get; init; }

    /// <summary>Upward speed.</summary>
    public Spread Rise { get; init; }

    /// <summary>Air resistance: how fast the speed decreases per second.</summary>
    public double Drag { get; init; }

    /// <summary>Gravity.</summary>
    public double Fall { get; init; }

    /// <summary>Share of the speed that is left after a bounce on the ground. Negative values fall through the ground.</summary>
    public double Land { get; init; } = -1;

    /// <summary>Width of a sideways swing.</summary>
    public double Sway { get; init; }

    /// <summary>Angle at the start.</summary>
    public Spread Turn { get; init; }

    /// <summary>Rotation in degrees per second.</summary>
    public Spread Spin { get; init; }

    /// <summary>Points in the direction of its flight.</summary>
    public bool Along { get; init; }

    /// <summary>Scale of each particle.</summary>
    public Spread Big { get; init; } = 1;

    /// <summary>Scale over its life, from 0 to 1.</summary>
    public Curve Size { get; init; } = [1];

    /// <summary>Alpha over its life, from 0 to 1.</summary>
    public Curve Alpha { get; init; } = [1];

    /// <summary>Colours that the particles take in turn.</summary>
    public Colour[] Tint { get; init; } = [];

    /// <summary>Shows the pictures as an animation, with this many seconds each; 0 shows all once over the particle's life. Null gives each particle one picture.</summary>
    public double? Flip { get; init; }

    /// <summary>Left out first when there are too many particles.</summary>
    public bool Spare { get; init; }

    /// <summary>Whether its particles fly freely. Resting ones stay with the object.</summary>
    internal bool Flies => Burst != default || Out != default || Rise != default || Fall != 0 || Sway != 0;

    /// <summary>The same emitter with pictures in another palette.</summary>
    public Emitter In(string palette) => this with { Sprites = [.. Sprites.Select(sprite => sprite.In(palette))] };
}
