using Gaming.Facade.Configuration;
using Gaming.Facade.Operations;

namespace Gaming.Facade
{
    public static class Extensions
    {
        public static GetSaveData.Operation GetSaveData(this IFacadeV1 facade) =>
            facade.Start<GetSaveData.Factory, GetSaveData.Operation, Config, State, GetSaveData.Input>(new());

        /// <summary>Stores the newest save. Important ones are written to the file and the cloud at once, others after a cooldown.</summary>
        public static StoreSaveData.Operation StoreSaveData(this IFacadeV1 facade, byte[] saveData, bool important) =>
            facade.Start<StoreSaveData.Factory, StoreSaveData.Operation, Config, State, StoreSaveData.Input>(
                new(saveData ?? throw new ArgumentNullException(nameof(saveData)), important));

        public static ResolveConflict.Operation ResolveConflict(this IFacadeV1 facade, ConflictDescriptor conflict, ResolveTarget target) =>
            facade.Start<ResolveConflict.Factory, ResolveConflict.Operation, Config, State, ResolveConflict.Input>(new(conflict, target));

        public static ResetLocalProgress.Operation ResetLocalProgress(this IFacadeV1 facade) =>
            facade.Start<ResetLocalProgress.Factory, ResetLocalProgress.Operation, Config, State, ResetLocalProgress.Input>(new());

        /// <summary>Loads the save of a day, given as year-month-day.</summary>
        public static LoadHistoryRecord.Operation LoadHistoryRecord(this IFacadeV1 facade, string restoreKey) =>
            facade.Start<LoadHistoryRecord.Factory, LoadHistoryRecord.Operation, Config, State, LoadHistoryRecord.Input>(new(restoreKey));
    }
}

namespace Gaming.Facade.Internal
{
    static class SavesExtensions
    {
        internal static LoadInitialState.Operation LoadInitialState(this IFacadeV1 facade) =>
            facade.Start<LoadInitialState.Factory, LoadInitialState.Operation, Config, State, LoadInitialState.Input>(new());

        internal static FlushToFile.Operation FlushToFile(this IFacadeV1 facade) =>
            facade.Start<FlushToFile.Factory, FlushToFile.Operation, Config, State, FlushToFile.Input>(new());

        /// <summary>Reads the save file, unless an operation has done so before.</summary>
        internal static Task EnsureLoadedAsync(this IFacadeV1 facade, IStateHolder<State> stateHolder) =>
            stateHolder.State.IsLoaded ? Task.CompletedTask : facade.AdmitMutation(stateHolder).LoadInitialState().HandleResultAsync(Callbacks.Ignore, Callbacks.Throw);

        internal static Task FlushAsync(this IFacadeV1 facade, IStateHolder<State> stateHolder) =>
            facade.AdmitMutation(stateHolder).FlushToFile().HandleResultAsync(Callbacks.Ignore, Callbacks.Throw);

        internal static async Task<UserInfo> GetUserInfoAsync(this IFacadeV1 facade)
        {
            UserInfo? info = null;
            await facade.GetUserInfo().HandleResultAsync(async user => info = user, Callbacks.Throw);
            return info!;
        }

        /// <summary>Removes a login that the service no longer knows. The player continues with another login or as a new guest, and can sign in again.</summary>
        internal static async Task ForgetLoginAsync(this IFacadeV1 facade)
        {
            var user = await facade.GetUserInfoAsync();
            var forgotten = user.IdTokens.First(login => login.Value == user.IdToken).Key;
            await facade.CancelLogin(forgotten).HandleResultAsync(Callbacks.Ignore, Callbacks.Ignore, Callbacks.Throw);
            if (user.IdTokens.Count == 1) await facade.Login(AccessOrigin.Guest, null).HandleResultAsync(Callbacks.Ignore, Callbacks.Ignore, Callbacks.Throw);
        }

        internal static async Task<Uri> GetServerUrlAsync(this IFacadeV1 facade)
        {
            Uri? address = null;
            await facade.GetServerUrl().HandleResultAsync(async url => address = url, Callbacks.Throw);
            return address!;
        }
    }
}

namespace Gaming.Facade.Editor
{
    /// <summary>Placeholder for a tool that the services do not support yet.</summary>
    public static class UseAnotherUserDataOperation
    {
        public sealed class Result;

        public static Task<Result> UseAnotherUserDataAsync(this IFacadeV1 facade, Guid userId) => Task.FromException<Result>(new NotImplementedException());
    }

    /// <summary>Placeholder for a tool that the services do not support yet.</summary>
    public static class UseAnotherUserDataFromHistoryOperation
    {
        public sealed class Result;

        public static Task<Result> UseAnotherUserDataFromHistoryAsync(this IFacadeV1 facade, Guid userId, DateTimeOffset date) => Task.FromException<Result>(new NotImplementedException());
    }
}
