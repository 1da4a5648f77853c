namespace Qel.Vo;

/// <summary>Registers a material for the tint of the daylight.</summary>
public sealed class DaylightMaterial : Component
{
    internal Material? _material;

    public void RegisterMaterial() => DaylightSource.RegisterMaterial(_material);

    public void RegisterNewMaterial(Material? material)
    {
        _material = material;
        RegisterMaterial();
    }

    protected override void OnStarted() => RegisterMaterial();
}
