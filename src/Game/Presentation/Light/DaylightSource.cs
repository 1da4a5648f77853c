namespace Qel.Vo;

/// <summary>Tints all registered materials by the time of day and the biome.</summary>
public sealed class DaylightSource : GameTimeObserver
{
    // Compared by reference, since the values of a material change all the time.
    static readonly HashSet<Material> _lightMaterials = new(ReferenceEqualityComparer.Instance);
    static readonly Dictionary<Material, MaterialData> _original = new(ReferenceEqualityComparer.Instance);

    internal List<Material> sharedMaterial = [];
    internal Curve daylightEffectIntensity = [1];
    Gradient dayColors = Daylight.Of(Biome.All);

    public static IReadOnlyCollection<Material> Materials => _lightMaterials;

    /// <summary>Adds a material. Its TintShare sets how strongly the light affects it. Its original colours return when the scene ends.</summary>
    public static void RegisterMaterial(Material? material)
    {
        if (material == null || !_lightMaterials.Add(material)) return;
        _original.TryAdd(material, new(material.TintShare, material.Tint));
    }

    public static void Reset()
    {
        foreach (var material in _lightMaterials)
            if (_original.TryGetValue(material, out var before)) (material.TintShare, material.Tint) = (before.Intensity, before.Color);
    }

    public void SetBiome(Biome biome) => dayColors = Daylight.Of(biome);

    public override void OnNext(GameTime time)
    {
        var (colour, intensity) = (dayColors.At(time.Progress), daylightEffectIntensity.At(time.Progress));
        foreach (var material in _lightMaterials) (material.Tint, material.TintShare) = (colour, intensity * (_original[material].Intensity ?? 1));
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        foreach (var material in sharedMaterial) RegisterMaterial(material);
    }

    protected override void OnDestroyed()
    {
        Reset();
        _lightMaterials.Clear();
    }

    readonly record struct MaterialData(float? Intensity, Colour? Color);
}
