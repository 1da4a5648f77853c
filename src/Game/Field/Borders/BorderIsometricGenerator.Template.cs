/*
 * Builds the table of edges for one biome by pairing each given kind with the five land types, so
 * two kinds make ten rows. The sprites depend on the type and not on the kind.
 */
namespace Qel.Vo;

partial class BorderIsometricGenerator
{
    static readonly GlobalEnums.TileType[] _land =
        [GlobalEnums.TileType.alive, GlobalEnums.TileType.back_grass, GlobalEnums.TileType.hole, GlobalEnums.TileType.locked, GlobalEnums.TileType.death];

    readonly Biome _biome;

    internal BorderIsometricGenerator(Biome biome, params GlobalEnums.TileSubType[] kinds)
    {
        _biome = biome;
        _sprites = [.. from kind in kinds
                       from type in _land
                       select new BorderSprite(type, kind, GroundLooks.Edge(Art.tile_side, biome, type)) { RareSprite = GroundLooks.Edge(Art.tile_side_b, biome, type) }];
    }
}
