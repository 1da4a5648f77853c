namespace Qel.Vo;

/// <summary>Water as far as the camera can go, in the colour of the biome.</summary>
static class Sea
{
    internal static SceneObject New()
    {
        var surface = new Figure { Sprite = Art.sea, Layer = SortingLayers.Sea, Material = SpriteMeshWrapper.MaterialOf(SpriteMeshWrapper.Daylight) };
        var biome = new BiomeObjectSprite(surface, GroundLooks.Paths.Keys.ToDictionary(biome => biome, biome => Art.sea.In(biome))) { IsCullingEnabled = false };
        return new SceneObject(null, [surface.With(biome, new BiomeSpriteMeshTiler(biome, surface)), new SeaGlints(surface.Material)]);
    }
}
