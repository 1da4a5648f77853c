namespace Qel.Vo;

/// <summary>The surroundings of a cloud: Edge at the edge of the bank, BeforeLand and OverLand there with open land behind or in front of it, Within with other clouds on all sides.</summary>
enum CloudStand { Edge, BeforeLand, OverLand, Within }

/// <summary>The look of the cloud over one cell: golden over land for sale, in the colours of a trip, and different from its neighbours. Clouds together form hills, bright on top and blue in the valleys.</summary>
sealed record CloudLook(Cell Cell, IngameActivityType Trip, bool IsPremium, bool IsInFront)
{
    const string Gold = ".a{fill:#EFA63A}.b{fill:#FFCB4A}.c{fill:#FFF3A6}.d{fill:#FFE27A}",
        Isle = ".a{fill:#F0B58A}.b{fill:#FFD2AC}.c{fill:#FFFAF2}.d{fill:#FFE9D2}",
        Reef = ".a{fill:#7FCFC9}.b{fill:#ADE5DF}.c{fill:#F8FFFD}.d{fill:#D3F5EF}";

    const int HillCells = 4;

    static readonly Sprite[] _puffs = [Art.bank_1, Art.bank_2, Art.bank_3, Art.bank_4, Art.bank_5];
    static readonly Sprite[] _mists = [Art.mist_1, Art.mist_2, Art.mist_3];
    static readonly float[] _sizes = [1, 1.1f, 1.2f];

    readonly int _luck = (int)(GroundVisualData.Scatter(Cell) >> 1);

    /// <summary>True for one cloud in twelve. It has a sleeping face, so it must not be hidden by other clouds.</summary>
    internal bool IsNapping => IsInFront && _luck % 12 == 0;

    internal Sprite Cloud => Coloured(IsNapping ? Art.cloud_nap : _puffs[_luck / 8 % _puffs.Length]);
    internal Sprite Awake => Cloud.In("#shut{display:none}#open{display:inline}");

    /// <summary>Golden clouds also shine at night.</summary>
    internal Material Light => IsPremium ? Daylight.Lamps : Daylight.Clouds;
    internal Sprite Mist => IsPremium ? ThinAir.In(".b{fill:#FFDF55}.c{fill:#FFFCD6}") : ThinAir;

    /// <summary>Clouds within the bank form hills. Clouds with open land behind them are lower, so that they hide nothing on it.</summary>
    internal Vector3 Place(CloudStand stand) => new((_luck / 64 % 7 - 3) * .05f, stand switch
    {
        CloudStand.Within => Height() * .75f - .2f,
        CloudStand.BeforeLand => -.24f,
        _ => -.12f,
    }, 0);

    internal float Size(CloudStand stand) => stand == CloudStand.BeforeLand ? .9f : _sizes[_luck / 2 % _sizes.Length];

    internal Colour Tint(CloudStand stand)
    {
        if (stand != CloudStand.Within) return Colour.White;
        var shade = MathF.Round(Math.Clamp(1.1f - Height() * 1.8f, 0, 1) * 4) / 4;
        return Colour.White.Towards(new(IsPremium ? 0xFFEFCCu : 0xE3ECFF), shade);
    }

    Sprite ThinAir => _mists[_luck / 8 % _mists.Length];

    Sprite Coloured(Sprite sprite) => this switch
    {
        { IsPremium: true } => sprite.In(Gold),
        { Trip: IngameActivityType.Madagascar } => sprite.In(Isle),
        { Trip: IngameActivityType.Atlantis } => sprite.In(Reef),
        _ => sprite,
    };

    // The height of the hills at this cell, from 0 to 1.
    float Height()
    {
        var (x, y) = (Cell.X / (float)HillCells + 1000, Cell.Y / (float)HillCells + 1000);
        var (left, low) = ((int)x, (int)y);
        var (right, up) = (Ease.InOutSine(x - left), Ease.InOutSine(y - low));
        return float.Lerp(float.Lerp(Hill(left, low), Hill(left + 1, low), right), float.Lerp(Hill(left, low + 1), Hill(left + 1, low + 1), right), up);

        static float Hill(int x, int y) => GroundVisualData.Scatter(new(x, y)) % 256 / 255f;
    }
}
