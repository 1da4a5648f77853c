namespace Qel.Vo;

/// <summary>The colours of each biome's ground, and the paths of its templates in the store.</summary>
static class GroundLooks
{
    const string Dry = "svg{--gb:var(--ta);--gd:var(--td)}", Dead = "svg{--gb:var(--xa);--gd:var(--xd)}";

    static readonly Dictionary<Biome, string?> _palettes = new()
    {
        [Biome.Summer] = null, [Biome.Camp] = null, [Biome.Winter] = "winter", [Biome.Autumn] = "autumn",
        [Biome.Spring] = "spring", [Biome.Madagascar] = "madagascar", [Biome.Atlantis] = "atlantis",
    };

    /// <summary>The path of each biome's ground data in the store.</summary>
    internal static IReadOnlyDictionary<Biome, string> Paths { get; } = _palettes.Keys.ToDictionary(biome => biome, biome => $"Ground/{biome}");

    /// <summary>Registers the ground's templates and looks in the store.</summary>
    internal static void List()
    {
        Store.Add(new Dictionary<string, Func<TileFactory>> { ["TileFactory"] = () => new() { _groundVisualDictionary = Paths } });
        Store.Add(new Dictionary<string, Func<TileGridStorage>> { [PathAttributeHelper.PathOf(typeof(TileGridStorage))] = () => new() });
        Store.Add(new Dictionary<string, Func<ZoneStorage>> { [PathAttributeHelper.PathOf(typeof(ZoneStorage))] = () => new() });
        Store.Add(new Dictionary<string, Func<GroundTileObject>> { ["TileWithMask"] = () => new() });
        Store.Add(Paths.ToDictionary(look => look.Value, look => (Func<GroundVisualData>)(() => LookOf(look.Key))));
    }

    /// <summary>Colours a sprite for a biome.</summary>
    internal static Sprite In(this Sprite sprite, Biome biome) => _palettes.GetValueOrDefault(biome) is { } palette ? sprite.In(palette) : sprite;

    /// <summary>Colours an edge of the land: the hanging grass is green, dry or dead like its tile.</summary>
    internal static Sprite Edge(Sprite side, Biome biome, GlobalEnums.TileType type) => type switch
    {
        GlobalEnums.TileType.locked => side.In(biome).In(Dry),
        GlobalEnums.TileType.death => side.In(biome).In(Dead),
        _ => side.In(biome),
    };

    static GroundVisualData LookOf(Biome biome) => new()
    {
        _aliveLight = Art.tile_grass_a.In(biome),
        _aliveDark = Art.tile_grass_b.In(biome),
        _locked = Art.tile_locked.In(biome),
        _dead = Art.tile_dead.In(biome),
        _holeSprite = Art.tile_hole.In(biome),
        _flowers = Art.tile_flowers.In(biome),
        _data =
        [
            .. Enum.GetValues<GlobalEnums.TileSubType>().Select(subType => new GroundVisualData.Data(GlobalEnums.TileType.back_grass, subType, Art.tile_grass_b.In(biome))),
            new(GlobalEnums.TileType.alive, GlobalEnums.TileSubType.AtlantisCoastalLine, Art.tile_tide.In(biome)),
            InSea(Scenery.Reeds, Art.shore_reeds) with { HasFrog = true },
            InSea(Scenery.Rocks, Art.shore_rocks),
            InSea(Scenery.Lilies, Art.shore_lilies),
            InSea(Scenery.Angler, Art.islet.In(biome)),
            InSea(Scenery.Palm, Art.islet_palm.In(biome)),
            InSea(Scenery.Mushrooms, Art.islet_frog.In(biome)),
            InSea(Scenery.Hermit, Art.islet_house.In(biome)) with { IsLit = true },
            InSea(Scenery.Lighthouse, Art.islet_light.In(biome)) with { IsLit = true },
            InSea(Scenery.Buoy, Art.buoy) with { Floats = true, IsLit = true },
            InSea(Scenery.LeafBoat, Art.boat_leaf) with { Floats = true },
            InSea(Scenery.PaperBoat, Art.boat_paper) with { Floats = true },
            InSea(Scenery.Bottle, Art.bottle) with { Floats = true },
            InSea(Scenery.Whale, Art.whale) with { Floats = true, Dives = true },
            new(GlobalEnums.TileType.alive, Scenery.Path, Art.tile_path.In(biome)) { LayerName = SortingLayers.Flowers },
        ],
    };

    static GroundVisualData.Data InSea(GlobalEnums.TileSubType kind, Sprite sprite) => new(GlobalEnums.TileType.alive, kind, sprite) { LayerName = SortingLayers.Objects };
}
