namespace Qel.Vo;

/// <summary>Switches off what the camera does not see.</summary>
public sealed class CullingManager : Component
{
    public static CullingManager? Instance { get; private set; }

    public void RegisterTile(ICullable cullable) { }

    public void DeregisterTile(ICullable cullable) { }

    public void RegisterStatic(ICullable cullable) { }

    public void DeregisterStatic(ICullable cullable) { }
}
