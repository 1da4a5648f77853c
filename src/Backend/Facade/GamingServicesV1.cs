using Gaming.Facade.Configuration;

namespace Gaming.Facade;

public sealed class GamingServicesV1 : IFacadeV1
{
    const int _version = 1;

    readonly IStateManager _stateManager = new GamingServicesStateManager();
    volatile IFacadeConfigurationV1? _config;

    public void Configure(
        IFacade<IFacadeV1, IFacadeConfigurationV1>.ConfigureDelegate configure,
        IFacade<IFacadeV1, IFacadeConfigurationV1>.ConfigurationValidationFailureHandler onValidationFailure)
    {
        ArgumentNullException.ThrowIfNull(configure);
        ArgumentNullException.ThrowIfNull(onValidationFailure);
        var candidate = configure(_config ?? new GamingServicesConfiguration());
        var result = candidate.Validate();
        if (result.IsValid) _config = candidate; else onValidationFailure(result);
    }

    public IFacadeV1 AdmitMutation<TState>(IStateHolder<TState> parentStateHolder) where TState : class, new() =>
        new NestedFacade<TState>(this, parentStateHolder);

    public TOperation Start<TFactory, TOperation, TConfig, TState, TInput>(TInput input)
        where TFactory : IFacadeOperationFactory<IFacadeV1, TOperation, TConfig, TState, TInput>, new()
        where TConfig : class, IConfig, new()
        where TState : class, new() =>
        Start<TFactory, TOperation, TConfig, TState, TInput>(_stateManager.GetStateHolder<TState>(), input);

    public TOperation Start<TFactory, TOperation, TState, TInput>(TInput input)
        where TFactory : IFacadeConfigurationlessOperationFactory<IFacadeV1, TOperation, TState, TInput>, new()
        where TState : class, new() =>
        Start<TFactory, TOperation, TState, TInput>(_stateManager.GetStateHolder<TState>(), input);

    public TOperation Start<TFactory, TOperation, TConfig, TState, TInput>(IStateHolder<TState> parentStateHolder, TInput input)
        where TFactory : IFacadeOperationFactory<IFacadeV1, TOperation, TConfig, TState, TInput>, new()
        where TConfig : class, IConfig, new()
        where TState : class, new()
    {
        try { return new TFactory().Create(this, Configured().TryGet<TConfig>(), parentStateHolder, input); }
        catch (Exception ex) { return new TFactory().CreateWithException(this, ex); }
    }

    public TOperation Start<TFactory, TOperation, TState, TInput>(IStateHolder<TState> parentStateHolder, TInput input)
        where TFactory : IFacadeConfigurationlessOperationFactory<IFacadeV1, TOperation, TState, TInput>, new()
        where TState : class, new()
    {
        try { return new TFactory().Create(this, parentStateHolder, input); }
        catch (Exception ex) { return new TFactory().CreateWithException(this, ex); }
    }

    IFacadeConfigurationV1 Configured() => _config ?? throw new InvalidOperationException(
        $"{nameof(GamingServicesV1)} V{_version} are not configured yet. Call {nameof(GamingServices)}.V{_version}.{nameof(Configure)} before using them.");
}
