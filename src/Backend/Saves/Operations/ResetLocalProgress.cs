using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;

namespace Gaming.Facade.Operations;

/// <summary>Deletes the save on this device, but not the one in the cloud.</summary>
public static class ResetLocalProgress
{
    public delegate Task OnSucceeded();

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

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => () => wrap(() => callback());

        internal sealed class Started(IStateHolder<State> stateHolder, IFacadeV1 facade) : Operation
        {
            protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded)
            {
                await facade.EnsureLoadedAsync(stateHolder);
                // Deletes the save itself last. If the game ends in between, the progress is still there, instead of an older one.
                foreach (var path in new[] { SaveFiles.Last, SaveFiles.Sums, SaveFiles.Current })
                    await facade.DeleteFile(path).HandleResultAsync(Callbacks.Ignore, Callbacks.Ignore, Callbacks.Throw);
                stateHolder.Mutate(_ => new());
                await onSucceeded();
            }
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded) => Callbacks.Throw(exception);
        }
    }
}
