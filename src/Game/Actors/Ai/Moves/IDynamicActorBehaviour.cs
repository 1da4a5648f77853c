namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>A single behaviour of a bird, such as a move or a piece of work.</summary>
public interface IDynamicActorBehaviour : IDisposable
{
    NodeStates State { get; }

    /// <summary>Raised before the new state is stored.</summary>
    event Action<IDynamicActorBehaviour, NodeStates>? ActionStateChanged;

    /// <summary>Starts the behaviour or returns its state. After it has returned success or failure once, the next visit starts it again.</summary>
    NodeStates Visit();

    /// <summary>Stops the behaviour, which then counts as failed.</summary>
    void Stop();

    /// <summary>Resets the behaviour, so that the next visit starts it.</summary>
    void Reset(bool keepActionAlive);
}
