/*
 * Looks up a puppet when the biome is set, then either clears, dresses and enables the puppet
 * component or empties and disables it.
 */
namespace Qel.Vo;

/// <summary>Changes the puppet with the biome. Biomes without an entry show none.</summary>
public sealed class BiomeObjectSkeleton(Puppet _skeletonAnimation, IReadOnlyDictionary<Biome, Sprite> _biomeSkeletonData) : BiomeObject
{
    public override Task SetBiome(Biome activeBiome, List<Task> pending)
    {
        // An entry for Biome.All wins: when it exists, an entry for the active biome is not looked
        // up.
        if (_biomeSkeletonData.TryGetValue(_biomeSkeletonData.ContainsKey(Biome.All) ? Biome.All : activeBiome, out var puppet)) InitializeSkeletonAnimation(puppet);
        else ResetObject();
        return Task.CompletedTask;
    }

    public override void ResetObject() => (_skeletonAnimation.Sprite, _skeletonAnimation.Enabled) = (default, false);

    void InitializeSkeletonAnimation(Sprite puppet)
    {
        _skeletonAnimation.Clear();
        (_skeletonAnimation.Sprite, _skeletonAnimation.Enabled, _skeletonAnimation.Material) = (puppet, true, SpriteMeshWrapper.MaterialOf(SpriteMeshWrapper.Daylight));
    }
}
