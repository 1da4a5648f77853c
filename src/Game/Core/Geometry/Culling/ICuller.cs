namespace Nuvi.Sketch;

/// <summary>Switches objects off while they are off the screen.</summary>
public interface ICuller
{
    /// <summary>Reads the object's rectangle once. After a move, deregister the object and register it again.</summary>
    void Register(ICullable cullable);

    /// <summary>Leaves the object switched on.</summary>
    void Deregister(ICullable cullable);

    /// <summary>Call it when the camera's view has changed.</summary>
    void Update();

    /// <summary>All groups that have ever held an object.</summary>
    IReadOnlyList<CullingGroup> Groups { get; }
}
