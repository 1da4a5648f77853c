namespace Qel.Vo;

/// <summary>Creates the sea in the colour of the biome, as large as the camera can see.</summary>
static class Sea
{
    internal static SceneObject New()
    {
        var surface = new Figure { Sprite = Art.sea, Layer = SortingLayers.Sea, Material = SpriteMeshWrapper.MaterialOf(SpriteMeshWrapper.Daylight) };
        var biome = new BiomeObjectSprite(surface, GroundLooks.Paths.Keys.ToDictionary(biome => biome, biome => Art.sea.In(biome))) { IsCullingEnabled = false };
        return new SceneObject(null, [surface.With(biome, new BiomeSpriteMeshTiler(biome, surface)), new SeaGlints(surface.Material)]);
    }
}
