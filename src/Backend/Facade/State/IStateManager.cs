namespace Gaming.Facade;

/// <summary>Holds one immutable state record per module.</summary>
public interface IStateManager
{
    IStateHolder<TState> GetStateHolder<TState>() where TState : class, new();
}

/// <summary>Access of an operation to its module's state. Mutate throws when another operation has changed the state meanwhile.</summary>
public interface IStateHolder<TState> where TState : class, new()
{
    delegate TState Mutation(TState state);

    /// <summary>The newest state.</summary>
    TState State { get; }

    void Mutate(Mutation mutation);

    /// <summary>Accepts all changes that others have made so far.</summary>
    void AdmitExternalUpdate();
}
