using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;

namespace Gaming.Facade.Operations;

/// <summary>Assigns the account of another origin to the current user.</summary>
public static class AssignAccount
{
    public delegate Task OnSucceeded();

    public delegate Task OnOriginNotFound();

    internal sealed record Input(AccessOrigin AccessOrigin);

    internal sealed class Factory : IFacadeOperationFactory<IFacadeV1, Operation, Config, State, Input>
    {
        public Operation Create(IFacadeV1 facade, Config config, IStateHolder<State> stateHolder, Input input) => new Operation.Started(stateHolder, facade, input);

        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new Operation.Failed(ex);
    }

    public abstract class Operation : FacadeOperation<OnSucceeded, OnOriginNotFound>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnOriginNotFound onOriginNotFound, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onOriginNotFound, onUnexpectedException);

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => () => wrap(() => callback());

        protected override OnOriginNotFound Wrap(OnOriginNotFound callback, CallbackWrapper wrap) => () => wrap(() => callback());

        internal sealed class Started(IStateHolder<State> stateHolder, IFacadeV1 facade, Input input) : Operation
        {
            protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnOriginNotFound onOriginNotFound)
            {
                await facade.EnsureLoadedAsync(stateHolder);
                var state = stateHolder.State;
                if (!state.IdTokens.TryGetValue(input.AccessOrigin, out var token))
                {
                    await onOriginNotFound();
                    return;
                }
                if (state.PrimaryOrigin != input.AccessOrigin)
                    await state.IdentityProvider!.AssignAccountAsync(state.PrimaryToken!, token, input.AccessOrigin.ToString(), force: true);
                await onSucceeded();
            }
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnOriginNotFound onOriginNotFound) => Callbacks.Throw(exception);
        }
    }
}
