using System.Collections.Immutable;
using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;
using Gaming.Http.Abstractions;

namespace Gaming.Facade.Operations;

/// <summary>Creates a client for the server.</summary>
public static class GetHttpClient
{
    public delegate Task OnSucceeded(IHttpClient httpClient);

    internal sealed record Input;

    internal sealed class Factory : IFacadeOperationFactory<IFacadeV1, Operation, Config, State, Input>
    {
        public Operation Create(IFacadeV1 facade, Config config, IStateHolder<State> stateHolder, Input input) => new Operation.Started(facade, stateHolder, config);

        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new Operation.Failed(ex);
    }

    public abstract class Operation : FacadeOperation<OnSucceeded>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onUnexpectedException);

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => httpClient => wrap(() => callback(httpClient));

        internal sealed class Started(IFacadeV1 facade, IStateHolder<State> stateHolder, Config config) : Operation
        {
            protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded)
            {
                if (!stateHolder.State.IsLoaded) await facade.AdmitMutation(stateHolder).LoadHttpState().HandleResultAsync(Callbacks.Ignore, Callbacks.Throw);
                await onSucceeded(new Http.HttpClient(config.ServerUrl, config.DefaultRetryCount, config.DefaultRetryInterval, ImmutableDictionary<string, string>.Empty));
            }
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded) => Callbacks.Throw(exception);
        }
    }
}
