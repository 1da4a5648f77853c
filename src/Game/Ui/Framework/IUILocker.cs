namespace Nuvi.Sketch;

/// <summary>While it is locked, wishes wait.</summary>
public interface IUILocker
{
    bool IsLocked { get; }
}
