namespace Qel.Vo;

/// <summary>The ground of each biome, and where it is found.</summary>
static class GroundLooks
{
    static readonly Dictionary<Biome, string?> _palettes = new()
    {
        [Biome.Summer] = null, [Biome.Camp] = null, [Biome.Winter] = "winter", [Biome.Autumn] = "autumn",
        [Biome.Spring] = "spring", [Biome.Madagascar] = "madagascar", [Biome.Atlantis] = "atlantis",
    };

    /// <summary>Lists templates and looks in the store.</summary>
    internal static void List()
    {
        Store.Add(new Dictionary<string, Func<TileFactory>> { ["TileFactory"] = () => new() { _groundVisualDictionary = _palettes.Keys.ToDictionary(biome => biome, PathOf) } });
        Store.Add(new Dictionary<string, Func<GroundTileObject>> { ["TileWithMask"] = () => new() });
        Store.Add(_palettes.Keys.ToDictionary(PathOf, biome => (Func<GroundVisualData>)(() => LookOf(biome))));
    }

    /// <summary>A picture in the colours of a biome.</summary>
    internal static Sprite In(this Sprite sprite, Biome biome) => _palettes.GetValueOrDefault(biome) is { } palette ? sprite.In(palette) : sprite;

    static string PathOf(Biome biome) => $"Ground/{biome}";

    static GroundVisualData LookOf(Biome biome) => new()
    {
        _aliveLight = Art.tile_grass_a.In(biome),
        _aliveDark = Art.tile_grass_b.In(biome),
        _locked = Art.tile_locked.In(biome),
        _dead = Art.tile_dead.In(biome),
        _holeSprite = Art.tile_hole.In(biome),
        _flowers = Art.tile_flowers.In(biome),
        _data = [.. Enum.GetValues<GlobalEnums.TileSubType>().Select(subType => new GroundVisualData.Data(GlobalEnums.TileType.back_grass, subType, Art.tile_grass_b.In(biome)))],
    };
}
