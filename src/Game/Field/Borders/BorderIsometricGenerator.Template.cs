namespace Qel.Vo;

partial class BorderIsometricGenerator
{
    const string Dry = "svg{--gb:var(--ta);--gd:var(--td)}", Dead = "svg{--gb:var(--xa);--gd:var(--xd)}";

    readonly Biome _biome;

    /// <summary>Edges in the colours of a place. The grass that hangs over them is as green, dry or dead as the tile.</summary>
    internal BorderIsometricGenerator(Biome biome, params GlobalEnums.TileSubType[] kinds)
    {
        _biome = biome;
        _sprites = [.. kinds.SelectMany(kind => new BorderSprite[]
        {
            Edge(GlobalEnums.TileType.alive, kind, null),
            Edge(GlobalEnums.TileType.back_grass, kind, null),
            Edge(GlobalEnums.TileType.hole, kind, null),
            Edge(GlobalEnums.TileType.locked, kind, Dry),
            Edge(GlobalEnums.TileType.death, kind, Dead),
        })];
    }

    BorderSprite Edge(GlobalEnums.TileType type, GlobalEnums.TileSubType kind, string? colours) =>
        new(type, kind, Coloured(Art.tile_side, colours)) { RareSprite = Coloured(Art.tile_side_b, colours) };

    Sprite Coloured(Sprite sprite, string? colours) => colours == null ? sprite.In(_biome) : sprite.In(_biome).In(colours);
}
