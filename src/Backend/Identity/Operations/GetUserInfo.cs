using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;

namespace Gaming.Facade.Operations;

/// <summary>Returns the current user.</summary>
public static class GetUserInfo
{
    public delegate Task OnSucceeded(UserInfo userInfo);

    internal sealed record Input;

    internal sealed class Factory : IFacadeOperationFactory<IFacadeV1, Operation, Config, State, Input>
    {
        public Operation Create(IFacadeV1 facade, Config config, IStateHolder<State> stateHolder, Input input) => new Operation.Started(stateHolder, facade);

        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new Operation.Failed(ex);
    }

    public abstract class Operation : FacadeOperation<OnSucceeded>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onUnexpectedException);

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => userInfo => wrap(() => callback(userInfo));

        internal sealed class Started(IStateHolder<State> stateHolder, IFacadeV1 facade) : Operation
        {
            protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded)
            {
                await facade.EnsureLoadedAsync(stateHolder);
                await onSucceeded(new(stateHolder.State));
            }
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded) => Callbacks.Throw(exception);
        }
    }
}
