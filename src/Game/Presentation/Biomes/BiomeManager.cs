namespace Qel.Vo;

/// <summary>Dresses a scene for the biome of its level.</summary>
public sealed class BiomeManager : Component
{
    readonly HashSet<BiomeObject> _biomeObjects = [];

    public static BiomeManager? Instance { get; private set; }

    public static event Action? OnBiomeLoaded;

    public void RegisterBiomeObject(BiomeObject biomeObject) => _biomeObjects.Add(biomeObject);

    public async Task SetBiome(Biome biome)
    {
        var pending = new List<Task>();
        foreach (var biomeObject in _biomeObjects.Where(known => known.IsAlive()).ToList()) biomeObject.SetBiome(biome, pending).Forget();
        await Task.WhenAll(pending);
        OnBiomeLoaded?.Invoke();
    }

    protected override void OnEnabled() => Instance ??= this;

    protected override void OnDestroyed()
    {
        if (Instance == this) (Instance, OnBiomeLoaded) = (null, null);
    }
}
