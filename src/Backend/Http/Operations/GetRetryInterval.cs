using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;

namespace Gaming.Facade.Operations;

/// <summary>Time before a failed request is repeated.</summary>
public static class GetRetryInterval
{
    public delegate Task OnSucceeded(TimeSpan retryInterval);

    internal sealed record Input;

    internal sealed class Factory : IFacadeOperationFactory<IFacadeV1, Operation, Config, State, Input>
    {
        public Operation Create(IFacadeV1 facade, Config config, IStateHolder<State> stateHolder, Input input) => new Operation.Started(config);

        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new Operation.Failed(ex);
    }

    public abstract class Operation : FacadeOperation<OnSucceeded>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onUnexpectedException);

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => retryInterval => wrap(() => callback(retryInterval));

        internal sealed class Started(Config config) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded) => onSucceeded(config.DefaultRetryInterval);
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded) => Callbacks.Throw(exception);
        }
    }
}
