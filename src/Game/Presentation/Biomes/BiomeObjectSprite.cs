namespace Qel.Vo;

/// <summary>Changes the sprite of a figure with the biome.</summary>
public sealed class BiomeObjectSprite(Figure renderer, IReadOnlyDictionary<Biome, Sprite> biomeSprites) : BiomeObject
{
    public override Task SetBiome(Biome activeBiome, List<Task> pending)
    {
        if (biomeSprites.TryGetValue(biomeSprites.ContainsKey(Biome.All) ? Biome.All : activeBiome, out var sprite)) (renderer.Sprite, renderer.Enabled) = (sprite, true);
        else ResetObject();
        OnBiomeSet();
        return Task.CompletedTask;
    }

    public override void ResetObject() => (renderer.Sprite, renderer.Enabled) = (default, false);
}
