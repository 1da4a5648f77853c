/*
 * Swaps the spawned scenery when the biome is set: destroys the old object, builds a new one from
 * the template and passes the biome on to the biome components inside it.
 */
namespace Qel.Vo;

/// <summary>Creates different scenery for each biome.</summary>
public sealed class BiomeObjectSpawn(IReadOnlyDictionary<Biome, Func<SceneObject>> _biomeTemplates) : BiomeObject
{
    SceneObject? _spawnedObject;

    public override async Task SetBiome(Biome activeBiome, List<Task> pending)
    {
        // Comes before the lookup, so that a biome without a template ends up with no scenery.
        ResetObject();
        if (!_biomeTemplates.TryGetValue(_biomeTemplates.ContainsKey(Biome.All) ? Biome.All : activeBiome, out var template)) return;
        Object.Add(_spawnedObject = template());
        await SetBiomeOnChildren(_spawnedObject, activeBiome);
    }

    public static async Task SetBiomeOnChildren(SceneObject spawned, Biome biome)
    {
        var pending = new List<Task>();
        foreach (var child in spawned.All<BiomeObject>()) await child.SetBiome(biome, pending);
        await Task.WhenAll(pending);
    }

    public override void ResetObject()
    {
        _spawnedObject?.Destroy();
        _spawnedObject = null;
    }
}
