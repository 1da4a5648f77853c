namespace Gaming.Facade;

/// <summary>Makes an operation that reads its module's settings.</summary>
public interface IFacadeOperationFactory<TFacade, TOperation, TConfig, TState, TInput> where TState : class, new()
{
    TOperation Create(TFacade facade, TConfig config, IStateHolder<TState> stateHolder, TInput input);

    /// <summary>An operation that will only report this error.</summary>
    TOperation CreateWithException(TFacade facade, Exception ex);
}

/// <summary>Makes an operation that works without its module's settings.</summary>
public interface IFacadeConfigurationlessOperationFactory<TFacade, TOperation, TState, TInput> where TState : class, new()
{
    TOperation Create(TFacade facade, IStateHolder<TState> stateHolder, TInput input);

    /// <summary>An operation that will only report this error.</summary>
    TOperation CreateWithException(TFacade facade, Exception ex);
}
