namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>One thing that a bird does.</summary>
public interface IDynamicActorBehaviour : IDisposable
{
    NodeStates State { get; }

    /// <summary>Raised before the new state is stored.</summary>
    event Action<IDynamicActorBehaviour, NodeStates>? ActionStateChanged;

    /// <summary>Begins it, or tells how it stands. An end is told once, then it can begin again.</summary>
    NodeStates Visit();

    /// <summary>Breaks it off.</summary>
    void Stop();

    /// <summary>Makes it ready to begin.</summary>
    void Reset(bool keepActionAlive);
}
