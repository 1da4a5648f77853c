using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;

namespace Gaming.Facade.Operations;

/// <summary>Removes the login of one origin from this device. The account itself remains.</summary>
public static class CancelLogin
{
    public delegate Task OnSucceeded();

    public delegate Task OnAccountNotFound();

    internal sealed record Input(AccessOrigin AccessOrigin);

    internal sealed class Factory : IFacadeOperationFactory<IFacadeV1, Operation, Config, State, Input>
    {
        public Operation Create(IFacadeV1 facade, Config config, IStateHolder<State> stateHolder, Input input) => new Operation.Started(stateHolder, facade, input);

        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new Operation.Failed(ex);
    }

    public abstract class Operation : FacadeOperation<OnSucceeded, OnAccountNotFound>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnAccountNotFound onAccountNotFound, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onAccountNotFound, onUnexpectedException);

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => () => wrap(() => callback());

        protected override OnAccountNotFound Wrap(OnAccountNotFound callback, CallbackWrapper wrap) => () => wrap(() => callback());

        internal sealed class Started(IStateHolder<State> stateHolder, IFacadeV1 facade, Input input) : Operation
        {
            protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnAccountNotFound onAccountNotFound)
            {
                await facade.EnsureLoadedAsync(stateHolder);
                await facade.DeleteFile(TokenFiles.NameOf(input.AccessOrigin)).HandleResultAsync(Callbacks.Ignore, Callbacks.Ignore, Callbacks.Throw);
                stateHolder.Mutate(state => state with { IdTokens = state.IdTokens.Remove(input.AccessOrigin) });
                await onSucceeded();
            }
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnAccountNotFound onAccountNotFound) => Callbacks.Throw(exception);
        }
    }
}
