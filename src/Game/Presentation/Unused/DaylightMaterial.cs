namespace Qel.Vo;

/// <summary>Brings a material under the light of the day.</summary>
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
