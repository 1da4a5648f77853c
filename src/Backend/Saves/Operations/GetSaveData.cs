using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;
using Gaming.UserDataStorage.Client.V1;
using Gaming.UserDataStorage.Contracts.V1;

namespace Gaming.Facade.Operations;

/// <summary>Returns the local save, or the cloud's when there is none.</summary>
public static class GetSaveData
{
    public delegate Task OnSucceeded(byte[] saveData, long currentRevision);

    public delegate Task OnNothingFound();

    internal sealed record Input;

    internal sealed class Factory : IFacadeOperationFactory<IFacadeV1, Operation, Config, State, Input>
    {
        public Operation Create(IFacadeV1 facade, Config config, IStateHolder<State> stateHolder, Input input) => new Operation.Started(stateHolder, facade);

        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new Operation.Failed(ex);
    }

    public abstract class Operation : FacadeOperation<OnSucceeded, OnNothingFound>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnNothingFound onNothingFound, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onNothingFound, onUnexpectedException);

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => (saveData, currentRevision) => wrap(() => callback(saveData, currentRevision));

        protected override OnNothingFound Wrap(OnNothingFound callback, CallbackWrapper wrap) => () => wrap(() => callback());

        internal sealed class Started(IStateHolder<State> stateHolder, IFacadeV1 facade) : Operation
        {
            protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnNothingFound onNothingFound)
            {
                await facade.EnsureLoadedAsync(stateHolder);
                var state = stateHolder.State;
                if (state.CurrentData != null)
                {
                    await onSucceeded(state.CurrentData, state.CurrentRevision);
                    return;
                }
                var found = (await facade.GetUserInfoAsync()).IdToken is { } token ? await LoadFromCloud(token) : null;
                if (found?.Payload == null)
                {
                    await onNothingFound();
                    return;
                }
                stateHolder.Mutate(current => current with { CurrentData = found.Payload, CurrentRevision = found.Revision });
                await onSucceeded(found.Payload, found.Revision);
            }

            async Task<LoadResult?> LoadFromCloud(string token)
            {
                using var storage = new UserDataStorageClient(await facade.GetServerUrlAsync());
                return await storage.LoadUserDataAsync(token);
            }
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnNothingFound onNothingFound) => Callbacks.Throw(exception);
        }
    }
}
