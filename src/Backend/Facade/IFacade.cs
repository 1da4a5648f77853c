using Gaming.Facade.Configuration;

namespace Gaming.Facade;

/// <summary>Starts operations. Their work begins only when their result is handled. Errors of the start are reported there too.</summary>
public interface IFacade<TSelf, TFacadeConfiguration> where TSelf : IFacade<TSelf, TFacadeConfiguration>
{
    delegate TFacadeConfiguration ConfigureDelegate(TFacadeConfiguration configuration);

    delegate void ConfigurationValidationFailureHandler(ValidationResult result);

    void Configure(ConfigureDelegate configure, ConfigurationValidationFailureHandler onValidationFailure);

    /// <summary>Returns a facade that shares the caller's state holder with operations of the same module.</summary>
    TSelf AdmitMutation<TState>(IStateHolder<TState> parentStateHolder) where TState : class, new();

    TOperation Start<TFactory, TOperation, TConfig, TState, TInput>(TInput input)
        where TFactory : IFacadeOperationFactory<TSelf, TOperation, TConfig, TState, TInput>, new()
        where TConfig : class, IConfig, new()
        where TState : class, new();

    TOperation Start<TFactory, TOperation, TState, TInput>(TInput input)
        where TFactory : IFacadeConfigurationlessOperationFactory<TSelf, TOperation, TState, TInput>, new()
        where TState : class, new();

    TOperation Start<TFactory, TOperation, TConfig, TState, TInput>(IStateHolder<TState> parentStateHolder, TInput input)
        where TFactory : IFacadeOperationFactory<TSelf, TOperation, TConfig, TState, TInput>, new()
        where TConfig : class, IConfig, new()
        where TState : class, new();

    TOperation Start<TFactory, TOperation, TState, TInput>(IStateHolder<TState> parentStateHolder, TInput input)
        where TFactory : IFacadeConfigurationlessOperationFactory<TSelf, TOperation, TState, TInput>, new()
        where TState : class, new();
}

public interface IFacadeV1 : IFacade<IFacadeV1, IFacadeConfigurationV1>;
