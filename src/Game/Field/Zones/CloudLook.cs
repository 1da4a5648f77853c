namespace Qel.Vo;

/// <summary>How the cloud over a cell looks: gold over land for sale, in the colours of a trip, and no two neighbours alike.</summary>
sealed record CloudLook(Cell Cell, IngameActivityType Trip, bool IsPremium, bool IsInFront)
{
    const string Gold = ".a{fill:#F5B031}.b{fill:#FFDF55}.c{fill:#FFFCD6}", Isle = ".a{fill:#F0B58A}.b{fill:#FFE3C4}", Reef = ".a{fill:#7FCFC9}.b{fill:#CDF5EC}";

    static readonly float[] _sizes = [1, .93f, 1.07f, 1, 1.12f];

    readonly int _luck = (int)(GroundVisualData.Scatter(Cell) >> 1);

    /// <summary>One in twelve, where its face is not hidden by others.</summary>
    internal bool IsNapping => IsInFront && _luck % 12 == 0;

    internal bool IsMirrored => _luck % 2 == 1;
    internal float Size => _sizes[_luck / 2 % _sizes.Length];
    internal Vector3 Place => new((_luck / 16 % 7 - 3) * .06f, (_luck / 128 % 7 - 3) * .045f, 0);
    internal Sprite Cloud => Coloured(IsNapping ? Art.cloud_nap : Art.cloud);

    /// <summary>In the midst of others nearly all are plain: the eye would see a pattern.</summary>
    internal Sprite Within => _luck / 1024 % 5 == 0 ? Cloud : Cloud.In(IsPremium ? ".a,.b{fill:#FFFCD6}" : ".a,.b{fill:#fff}");
    internal Sprite Awake => Cloud.In("#shut{display:none}#open{display:inline}");

    /// <summary>Gold shines at night too.</summary>
    internal Material Light => IsPremium ? Daylight.Lamps : Daylight.Things;
    internal Sprite Mist => IsPremium ? Art.mist.In(".b{fill:#FFDF55}.c{fill:#FFFCD6}") : Art.mist;

    Sprite Coloured(Sprite sprite) => this switch
    {
        { IsPremium: true } => sprite.In(Gold),
        { Trip: IngameActivityType.Madagascar } => sprite.In(Isle),
        { Trip: IngameActivityType.Atlantis } => sprite.In(Reef),
        _ => sprite,
    };
}
