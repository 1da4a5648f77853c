/*
 * Switches its object on or off whenever a biome is set; Biome.All matches each biome, and a reset
 * shows the object again.
 */
namespace Qel.Vo;

/// <summary>Shows its object in one biome only.</summary>
public sealed class BiomeObjectDisable : BiomeObject
{
    internal Biome _objectBiome;

    public override Task SetBiome(Biome activeBiome, List<Task> pending)
    {
        Object.Active = _objectBiome == Biome.All || _objectBiome == activeBiome;
        return Task.CompletedTask;
    }

    public override void ResetObject() => Object.Active = true;
}
