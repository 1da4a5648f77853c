namespace Qel.Vo;

/// <summary>Chooses, for some biomes, another part of a picture that shines.</summary>
public sealed class BiomeLightMaskOverride(IReadOnlyDictionary<Biome, string> _maskOverrides) : BiomeObject
{
    public override Task SetBiome(Biome activeBiome, List<Task> pending)
    {
        if (!_maskOverrides.TryGetValue(activeBiome, out var part)) return Task.CompletedTask;
        if (Object.Find<DaylightMask>() is { } mask) mask.SetMask(part);
        else Log.Error($"no dm mask on {Object}");
        return Task.CompletedTask;
    }
}
