using System.Collections.Immutable;
using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;
using Gaming.IdentityProvider.Client.V1;
using Gaming.Tracing;

namespace Gaming.Facade.Operations;

/// <summary>Reads the token files. Without any login, signs in as a new guest.</summary>
internal static class LoadInitialState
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
                Uri? serverUrl = null;
                await facade.GetServerUrl().HandleResultAsync(async url => serverUrl = url, Callbacks.Throw);
                await facade.ReadFilesByPattern(TokenFiles.Pattern, (_, stream) => TokenFiles.ReadAsync(stream)).HandleResultAsync(files =>
                {
                    var tokens = TokensOf(files);
                    stateHolder.Mutate(state => state with { IsLoaded = true, IdTokens = tokens, IdentityProvider = new IdentityProviderClient(serverUrl!) });
                    return Task.CompletedTask;
                }, Callbacks.Throw);
                if (stateHolder.State.IdTokens.IsEmpty)
                    await facade.AdmitMutation(stateHolder).Login(AccessOrigin.Guest, null).HandleResultAsync(Callbacks.Ignore, Callbacks.Ignore, Callbacks.Ignore);
                await onSucceeded();
            }

            // A stray or damaged file is skipped, so that it cannot lock the player out.
            static ImmutableDictionary<AccessOrigin, string> TokensOf(IEnumerable<File<string>> files)
            {
                var tokens = ImmutableDictionary.CreateBuilder<AccessOrigin, string>();
                foreach (var file in files.OrderByDescending(file => file.LastModified))
                {
                    if (TokenFiles.OriginOf(file.Name) is { } origin && !tokens.ContainsKey(origin) && file.Payload.IsToken()) tokens[origin] = file.Payload;
                    else Log.Warning($"The token file {file.Name} was skipped: it is no token of a known login, or an older one.");
                }
                return tokens.ToImmutable();
            }
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded) => Callbacks.Throw(exception);
        }
    }
}
