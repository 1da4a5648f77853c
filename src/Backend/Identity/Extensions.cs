using Gaming.Facade.Configuration;
using Gaming.Facade.Operations;

namespace Gaming.Facade
{
    public static class Extensions
    {
        public static Login.Operation Login(this IFacadeV1 facade, AccessOrigin accessOrigin, string? accessToken) =>
            facade.Start<Login.Factory, Login.Operation, Config, State, Login.Input>(new(accessOrigin, accessToken));

        public static CancelLogin.Operation CancelLogin(this IFacadeV1 facade, AccessOrigin accessOrigin) =>
            facade.Start<CancelLogin.Factory, CancelLogin.Operation, Config, State, CancelLogin.Input>(new(accessOrigin));

        public static GetUserInfo.Operation GetUserInfo(this IFacadeV1 facade) =>
            facade.Start<GetUserInfo.Factory, GetUserInfo.Operation, Config, State, GetUserInfo.Input>(new());
    }
}

namespace Gaming.Facade.Internal
{
    public static class Extensions
    {
        public static AssignAccount.Operation AssignAccount(this IFacadeV1 facade, AccessOrigin accessOrigin) =>
            facade.Start<AssignAccount.Factory, AssignAccount.Operation, Config, State, AssignAccount.Input>(new(accessOrigin));

        internal static LoadInitialState.Operation LoadInitialState(this IFacadeV1 facade) =>
            facade.Start<LoadInitialState.Factory, LoadInitialState.Operation, Config, State, LoadInitialState.Input>(new());

        /// <summary>Reads the token files, unless an operation has done so before.</summary>
        internal static Task EnsureLoadedAsync(this IFacadeV1 facade, IStateHolder<State> stateHolder) =>
            stateHolder.State.IsLoaded ? Task.CompletedTask : facade.AdmitMutation(stateHolder).LoadInitialState().HandleResultAsync(Callbacks.Ignore, Callbacks.Throw);
    }
}
