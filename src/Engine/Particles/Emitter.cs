namespace Engine;

/// <summary>What flies where and when. Make the nature of a thing once and change the rest: Bits.Drop with { Count = 7, High = 40 }. Picture units, degrees, seconds.</summary>
public sealed record Emitter(params Sprite[] Sprites)
{
    /// <summary>How many.</summary>
    public int Count { get; init; } = 1;

    /// <summary>The second of the first.</summary>
    public double At { get; init; }

    /// <summary>Seconds in which they follow one another.</summary>
    public double During { get; init; }

    /// <summary>Seconds until all of it happens again; 0 never.</summary>
    public double Every { get; init; }

    /// <summary>How long each lives.</summary>
    public Spread Life { get; init; } = .4;

    /// <summary>Height over the ground.</summary>
    public Spread High { get; init; }

    /// <summary>Distance from the middle.</summary>
    public double From { get; init; }

    /// <summary>Anywhere in an oval of this width and height.</summary>
    public Vector2 Area { get; init; }

    /// <summary>Directions, spread evenly: 0 right, 90 up or away.</summary>
    public Spread Aim { get; init; } = (0, 360);

    /// <summary>Speed all round.</summary>
    public Spread Burst { get; init; }

    /// <summary>Speed along the ground.</summary>
    public Spread Out { get; init; }

    /// <summary>Speed upwards.</summary>
    public Spread Rise { get; init; }

    /// <summary>Share of the speed that is lost in a second.</summary>
    public double Drag { get; init; }

    /// <summary>Pull downwards.</summary>
    public double Fall { get; init; }

    /// <summary>Stays on the ground and bounces back this share; less than 0 falls through.</summary>
    public double Land { get; init; } = -1;

    /// <summary>To and fro.</summary>
    public double Sway { get; init; }

    /// <summary>Angle at the start.</summary>
    public Spread Turn { get; init; }

    /// <summary>Degrees a second.</summary>
    public Spread Spin { get; init; }

    /// <summary>Looks where it flies.</summary>
    public bool Along { get; init; }

    /// <summary>Size of each.</summary>
    public Spread Big { get; init; } = 1;

    /// <summary>Size over its life, 0 to 1.</summary>
    public Curve Size { get; init; } = [1];

    /// <summary>Alpha over its life.</summary>
    public Curve Alpha { get; init; } = [1];

    /// <summary>Colours in turn.</summary>
    public Colour[] Tint { get; init; } = [];

    /// <summary>The pictures are its stages, not kinds in turn; each shows so many seconds, 0: all once over its life.</summary>
    public double? Flip { get; init; }

    /// <summary>Left out first when there are too many in the air.</summary>
    public bool Spare { get; init; }

    /// <summary>Whether it goes its own way; what stands still stays with the object.</summary>
    internal bool Flies => Burst != default || Out != default || Rise != default || Fall != 0 || Sway != 0;

    /// <summary>The same in other colours.</summary>
    public Emitter In(string palette) => this with { Sprites = [.. Sprites.Select(sprite => sprite.In(palette))] };
}
