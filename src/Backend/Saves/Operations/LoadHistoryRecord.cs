using System.Globalization;
using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;
using Gaming.UserDataStorage.Client.V2;

namespace Gaming.Facade.Operations;

/// <summary>Loads an earlier save of the player, without changing the current one.</summary>
public static class LoadHistoryRecord
{
    public delegate Task OnSucceeded(byte[] recordData);

    public delegate Task OnNotFound();

    internal sealed record Input(string RestoreKey);

    internal sealed class Factory : IFacadeOperationFactory<IFacadeV1, Operation, Config, State, Input>
    {
        public Operation Create(IFacadeV1 facade, Config config, IStateHolder<State> stateHolder, Input input) => new Operation.Started(stateHolder, facade, input);

        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new Operation.Failed(ex);
    }

    public abstract class Operation : FacadeOperation<OnSucceeded, OnNotFound>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnNotFound onNotFound, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onNotFound, onUnexpectedException);

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => recordData => wrap(() => callback(recordData));

        protected override OnNotFound Wrap(OnNotFound callback, CallbackWrapper wrap) => () => wrap(() => callback());

        internal sealed class Started(IStateHolder<State> stateHolder, IFacadeV1 facade, Input input) : Operation
        {
            protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnNotFound onNotFound)
            {
                await facade.EnsureLoadedAsync(stateHolder);
                var user = await facade.GetUserInfoAsync();
                var record = user.IdToken == null ? null : await Load(Guid.Parse(user.UserId));
                await (record == null ? onNotFound() : onSucceeded(record));
            }

            async Task<byte[]?> Load(Guid user)
            {
                var day = input.RestoreKey.Split('-').Take(3).Select(part => int.Parse(part, CultureInfo.InvariantCulture)).ToArray();
                if (day.Length < 3) throw new FormatException("A day is named by year, month and day.");
                using var storage = new UserDataStorageClient(await facade.GetServerUrlAsync());
                return await storage.LoadHistoryRecordAsync(user, new(day[0], day[1], day[2], 0, 0, 0, TimeSpan.Zero));
            }
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnNotFound onNotFound) => Callbacks.Throw(exception);
        }
    }
}
