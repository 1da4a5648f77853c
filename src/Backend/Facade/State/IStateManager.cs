namespace Gaming.Facade;

/// <summary>Keeps one immutable record for each module.</summary>
public interface IStateManager
{
    IStateHolder<TState> GetStateHolder<TState>() where TState : class, new();
}

/// <summary>What an operation holds of its module's record. A change made meanwhile by someone else refuses its own.</summary>
public interface IStateHolder<TState> where TState : class, new()
{
    delegate TState Mutation(TState state);

    /// <summary>Always the newest record.</summary>
    TState State { get; }

    void Mutate(Mutation mutation);

    /// <summary>Accepts every change made so far by others.</summary>
    void AdmitExternalUpdate();
}
