using Gaming.Facade.Configuration;

namespace Gaming.Facade;

/// <summary>Shares the caller's state holder with operations of the same module, so that it sees their changes.</summary>
sealed class NestedFacade<TParentState>(IFacadeV1 parent, IStateHolder<TParentState> holder) : IFacadeV1 where TParentState : class, new()
{
    public void Configure(
        IFacade<IFacadeV1, IFacadeConfigurationV1>.ConfigureDelegate configure,
        IFacade<IFacadeV1, IFacadeConfigurationV1>.ConfigurationValidationFailureHandler onValidationFailure) =>
        parent.Configure(configure, onValidationFailure);

    public IFacadeV1 AdmitMutation<TState>(IStateHolder<TState> parentStateHolder) where TState : class, new() =>
        new NestedFacade<TState>(this, parentStateHolder);

    public TOperation Start<TFactory, TOperation, TConfig, TState, TInput>(TInput input)
        where TFactory : IFacadeOperationFactory<IFacadeV1, TOperation, TConfig, TState, TInput>, new()
        where TConfig : class, IConfig, new()
        where TState : class, new() =>
        holder is IStateHolder<TState> shared
            ? parent.Start<TFactory, TOperation, TConfig, TState, TInput>(shared, input)
            : parent.Start<TFactory, TOperation, TConfig, TState, TInput>(input);

    public TOperation Start<TFactory, TOperation, TState, TInput>(TInput input)
        where TFactory : IFacadeConfigurationlessOperationFactory<IFacadeV1, TOperation, TState, TInput>, new()
        where TState : class, new() =>
        holder is IStateHolder<TState> shared
            ? parent.Start<TFactory, TOperation, TState, TInput>(shared, input)
            : parent.Start<TFactory, TOperation, TState, TInput>(input);

    public TOperation Start<TFactory, TOperation, TConfig, TState, TInput>(IStateHolder<TState> parentStateHolder, TInput input)
        where TFactory : IFacadeOperationFactory<IFacadeV1, TOperation, TConfig, TState, TInput>, new()
        where TConfig : class, IConfig, new()
        where TState : class, new() =>
        parent.Start<TFactory, TOperation, TConfig, TState, TInput>(parentStateHolder, input);

    public TOperation Start<TFactory, TOperation, TState, TInput>(IStateHolder<TState> parentStateHolder, TInput input)
        where TFactory : IFacadeConfigurationlessOperationFactory<IFacadeV1, TOperation, TState, TInput>, new()
        where TState : class, new() =>
        parent.Start<TFactory, TOperation, TState, TInput>(parentStateHolder, input);
}
