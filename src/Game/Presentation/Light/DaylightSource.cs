namespace Qel.Vo;

/// <summary>Colours the field by the hour.</summary>
public sealed class DaylightSource : Component
{
    static readonly HashSet<Material> _lightMaterials = [];

    public static IReadOnlyCollection<Material> Materials => _lightMaterials;

    public static void RegisterMaterial(Material material) => _lightMaterials.Add(material);
}
