namespace Qel.Vo;

partial class BorderFlatGenerator
{
    static readonly Biome[] _biomes = [Biome.Summer, Biome.Winter, Biome.Autumn, Biome.Spring];

    internal BorderFlatGenerator() => _storage = new() { _borderSpriteDatas = [.. Enumerable.Range(1, 255).Select(Coast)] };

    // The layers of the picture are named by the bits of the neighbours that are land.
    static BorderStorage.BorderSpriteData Coast(int land)
    {
        var shown = string.Join(',', Enumerable.Range(0, 8).Select(bit => 1 << bit).Where(bit => (land & bit) != 0).Select(bit => $".d{bit}"));
        return new([land], [.. _biomes.Select(biome => new BorderStorage.BorderSpriteData.BorderSprite(biome, Art.shore.In(biome).In(shown + "{display:inline}")))]);
    }
}
