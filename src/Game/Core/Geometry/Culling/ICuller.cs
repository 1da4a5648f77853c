namespace Nuvi.Sketch;

/// <summary>Switches things off while nobody can see them.</summary>
public interface ICuller
{
    /// <summary>Reads where it is now; whoever moves leaves and comes again.</summary>
    void Register(ICullable cullable);

    /// <summary>Leaves it switched on.</summary>
    void Deregister(ICullable cullable);

    /// <summary>After what can be seen has changed.</summary>
    void Update();

    /// <summary>All parts of the plane that ever held something.</summary>
    IReadOnlyList<CullingGroup> Groups { get; }
}
