namespace Nuvi.Sketch;

/// <summary>Something on the field that is switched off while it is out of sight.</summary>
public interface ICullable
{
    Box Rectangle { get; }

    void OnCullingEnable();

    void OnCullingDisable();
}
