using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;

namespace Gaming.Facade.Operations;

/// <summary>Forgets the save on this device. The cloud's stays.</summary>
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
                // The save itself goes last: if the game ends in between, nothing is reset rather than brought back.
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
