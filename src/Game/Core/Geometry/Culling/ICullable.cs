namespace Nuvi.Sketch;

/// <summary>An object on the field that is switched off while it is off the screen.</summary>
public interface ICullable
{
    Box Rectangle { get; }

    void OnCullingEnable();

    void OnCullingDisable();
}
