using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;
using Gaming.IdentityProvider.Client.V1;

namespace Gaming.Facade.Operations;

/// <summary>Exchanges the access token of an origin for an identity token and saves that. Any other login replaces the guest's.</summary>
public static class Login
{
    public delegate Task OnSucceeded();

    public delegate Task OnLogoutRequired();

    internal sealed record Input(AccessOrigin AccessOrigin, string? AccessToken)
    {
        public override string ToString() => $"{nameof(Input)} {{ {nameof(AccessOrigin)} = {AccessOrigin} }}";
    }

    internal sealed class Factory : IFacadeOperationFactory<IFacadeV1, Operation, Config, State, Input>
    {
        public Operation Create(IFacadeV1 facade, Config config, IStateHolder<State> stateHolder, Input input) => new Operation.Started(stateHolder, facade, input, config);

        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new Operation.Failed(ex);
    }

    public abstract class Operation : FacadeOperation<OnSucceeded, OnLogoutRequired>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnLogoutRequired onLogoutRequired, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onLogoutRequired, onUnexpectedException);

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => () => wrap(() => callback());

        protected override OnLogoutRequired Wrap(OnLogoutRequired callback, CallbackWrapper wrap) => () => wrap(() => callback());

        internal sealed class Started(IStateHolder<State> stateHolder, IFacadeV1 facade, Input input, Config config) : Operation
        {
            protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnLogoutRequired onLogoutRequired)
            {
                await facade.EnsureLoadedAsync(stateHolder);
                var (origin, state) = (input.AccessOrigin, stateHolder.State);
                if (state.IdTokens.ContainsKey(origin))
                {
                    await onLogoutRequired();
                    return;
                }
                var request = state.IdentityProvider!.AuthenticateAsync(input.AccessToken, origin.ToString());
                var token = await (origin == AccessOrigin.Guest ? request.WaitAsync(config.InitialLoginRequestTimeout) : request);
                if (!token.IsToken()) throw new FormatException("The identity service did not answer with a token.");
                await facade.WriteFileByReplace(TokenFiles.NameOf(origin), stream => TokenFiles.WriteAsync(stream, token)).HandleResultAsync(Callbacks.Ignore, Callbacks.Throw);
                stateHolder.Mutate(current => current with { IdTokens = current.IdTokens.SetItem(origin, token) });
                if (origin != AccessOrigin.Guest && stateHolder.State.IdTokens.ContainsKey(AccessOrigin.Guest))
                    await facade.AdmitMutation(stateHolder).CancelLogin(AccessOrigin.Guest).HandleResultAsync(Callbacks.Ignore, Callbacks.Ignore, Callbacks.Throw);
                await onSucceeded();
            }
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnLogoutRequired onLogoutRequired) => Callbacks.Throw(exception);
        }
    }
}
