namespace Qel.Vo;

/// <summary>The sprites for the ground of one biome.</summary>
public sealed class GroundVisualData
{
    static readonly Cell[] _around = [new(0, 1), new(1, 0), new(0, -1), new(-1, 0), new(1, 1), new(-1, -1)];

    internal Sprite _aliveLight;
    internal Sprite _aliveDark;
    internal Sprite _locked;
    internal Sprite _dead;
    internal Sprite _holeSprite;
    internal Sprite _flowers;
    internal Sprite _lockedSkeleton;
    internal Sprite _deadSkeleton;
    internal Data[] _data = [];

    /// <summary>The look of one type of tile. EvenSprite is used on every second tile, so that neighbours differ.</summary>
    public sealed record Data(GlobalEnums.TileType TileType, GlobalEnums.TileSubType TileSubType, Sprite Sprite)
    {
        public Sprite EvenSprite { get; init; }
        public Vector3 Offset { get; init; }
        public string? LayerName { get; init; }

        /// <summary>True for scenery that moves with the waves.</summary>
        public bool Floats { get; init; }

        /// <summary>True for scenery with a lamp that shines in the dark.</summary>
        public bool IsLit { get; init; }

        /// <summary>True for animals that surface now and then, and dive when they are touched.</summary>
        public bool Dives { get; init; }

        /// <summary>True for scenery with a frog that answers taps.</summary>
        public bool HasFrog { get; init; }
    }

    public static bool IsOddCell(TileDataBase tile) => IsOddCell(tile.position);

    public static bool IsOddCell(Cell cell) => ((cell.X + cell.Y) & 1) == 1;

    public void SetSprite(IGroundVisualSet target, TileDataBase tile)
    {
        if (Find(tile) is not { } data)
        {
            target.SetSprite(SpriteByType(tile));
            return;
        }
        target.SetSprite(data.EvenSprite == default || IsOddCell(tile) ? data.Sprite : data.EvenSprite);
        target.SetPosition(data.Offset);
        target.SetLayer(data.LayerName);
    }

    internal bool Floats(TileDataBase tile) => Find(tile)?.Floats == true;

    internal bool IsLit(TileDataBase tile) => Find(tile)?.IsLit == true;

    internal bool Dives(TileDataBase tile) => Find(tile)?.Dives == true;

    internal bool HasFrog(TileDataBase tile) => Find(tile)?.HasFrog == true;

    /// <summary>Sets the puppet that leaves when the tile heals. A living tile needs none.</summary>
    public void SetSkeleton(Puppet skeleton, TileData tile)
    {
        if (!tile.IsAlive()) skeleton.Sprite = tile.IsDead ? _deadSkeleton : _lockedSkeleton;
    }

    /// <summary>Flowers for about one living grass tile in seven. They are always on the same tiles and never on neighbours.</summary>
    internal Sprite FlowersOn(TileData tile) => tile.TileType == GlobalEnums.TileType.alive && IsRare(tile.position) && Find(tile) == null ? _flowers : default;

    /// <summary>Selects half of the tiles in an irregular pattern.</summary>
    internal static bool IsMirrored(Cell cell) => (Scatter(cell) >> 8 & 1) == 1;

    /// <summary>Selects about one cell in seven, never two neighbours.</summary>
    internal static bool IsRare(Cell cell)
    {
        var own = Scatter(cell);
        foreach (var step in _around) if (Scatter(cell + step) <= own) return false;
        return true;
    }

    internal static uint Scatter(Cell cell)
    {
        var mixed = (uint)cell.X * 0x9E3779B1 ^ (uint)cell.Y * 0x85EBCA77;
        mixed = (mixed ^ mixed >> 15) * 0x2C1B3C6D;
        mixed = (mixed ^ mixed >> 12) * 0x297A2D39;
        return mixed ^ mixed >> 15;
    }

    Data? Find(TileDataBase tile)
    {
        foreach (var data in _data) if (data.TileType == tile.TileType && data.TileSubType == tile.TileSubType) return data;
        return null;
    }

    Sprite SpriteByType(TileDataBase tile) => tile.TileType switch
    {
        GlobalEnums.TileType.hole => _holeSprite,
        _ when tile is not TileData => default,
        GlobalEnums.TileType.alive => IsOddCell(tile) ? _aliveLight : _aliveDark,
        GlobalEnums.TileType.death => _dead,
        GlobalEnums.TileType.locked => _locked,
        _ => default,
    };
}
