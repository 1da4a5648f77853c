namespace Gaming.Facade;

/// <summary>Creates an operation that uses the settings of its module.</summary>
public interface IFacadeOperationFactory<TFacade, TOperation, TConfig, TState, TInput> where TState : class, new()
{
    TOperation Create(TFacade facade, TConfig config, IStateHolder<TState> stateHolder, TInput input);

    /// <summary>Creates an operation that only reports this exception.</summary>
    TOperation CreateWithException(TFacade facade, Exception ex);
}

/// <summary>Creates an operation that does not use the settings of its module.</summary>
public interface IFacadeConfigurationlessOperationFactory<TFacade, TOperation, TState, TInput> where TState : class, new()
{
    TOperation Create(TFacade facade, IStateHolder<TState> stateHolder, TInput input);

    /// <summary>Creates an operation that only reports this exception.</summary>
    TOperation CreateWithException(TFacade facade, Exception ex);
}
