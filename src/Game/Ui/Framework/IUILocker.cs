namespace Nuvi.Sketch;

/// <summary>Stops windows from being opened or closed while it is locked. The commands wait.</summary>
public interface IUILocker
{
    bool IsLocked { get; }
}
