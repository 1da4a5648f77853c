namespace Qel.Vo;

/// <summary>Colours all that wears a registered material by the hour. Every biome has a light of its own.</summary>
public sealed class DaylightSource : GameTimeObserver
{
    // Materials are compared by what they are, not by what they look like now.
    static readonly HashSet<Material> _lightMaterials = new(ReferenceEqualityComparer.Instance);
    static readonly Dictionary<Material, MaterialData> _original = new(ReferenceEqualityComparer.Instance);

    internal List<Material> sharedMaterial = [];
    internal Curve daylightEffectIntensity = [1];
    Gradient dayColors = Daylight.Of(Biome.All);

    public static IReadOnlyCollection<Material> Materials => _lightMaterials;

    /// <summary>Its colours come back when the light goes out. The share of its tint says how much light it takes.</summary>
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
