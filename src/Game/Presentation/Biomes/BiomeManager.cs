namespace Qel.Vo;

/// <summary>Applies the biome of the level to all objects of the scene that depend on it.</summary>
public sealed class BiomeManager : Component
{
    readonly HashSet<BiomeObject> _biomeObjects = [];
    readonly List<BiomeRandomObjects> _randomObjects = [];

    public static BiomeManager? Instance { get; private set; }

    public static event Action? OnBiomeLoaded;

    public void RegisterBiomeObject(BiomeObject biomeObject) => _biomeObjects.Add(biomeObject);

    /// <summary>Completes when all objects have their new look.</summary>
    public async Task SetBiome(Biome biome)
    {
        var pending = new List<Task>();
        foreach (var biomeObject in _biomeObjects.Where(known => known.IsAlive()).ToList()) biomeObject.SetBiome(biome, pending).Forget();
        _randomObjects.Find(random => random.Biome == biome)?.ActivateRandom();
        await Task.WhenAll(pending);
        Scene.First<DaylightSource>()?.SetBiome(biome);
        OnBiomeLoaded?.Invoke();
    }

    protected override void OnEnabled()
    {
        if (Instance != null) return;
        Instance = this;
        foreach (var component in Object.Components) if (component is BiomeRandomObjects random) _randomObjects.Add(random);
    }

    protected override void OnDestroyed()
    {
        if (Instance == this) (Instance, OnBiomeLoaded) = (null, null);
    }
}
