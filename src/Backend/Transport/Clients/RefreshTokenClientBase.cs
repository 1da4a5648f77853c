/*
 * Lets derived clients wrap a contract call in ExecuteAsync, which takes the token context from
 * the factory, runs the call and reacts to its error type.
 */
using Gaming.ServiceModel.ErrorFlow;
using Gaming.TokenExchange.Abstractions;

namespace Gaming.ClientUtilities;

/// <summary>Refreshes the token when the service refuses it, and repeats the call once.</summary>
public abstract class RefreshTokenClientBase<TContract>(TContract contract, Func<IdTokenContext> contextFactory) : IDisposable
{
    protected TContract Contract { get; } = contract;

    protected Func<IdTokenContext> ContextFactory { get; } = contextFactory;

    public void Dispose()
    {
        (Contract as IDisposable)?.Dispose();
        GC.SuppressFinalize(this);
    }

    protected async Task<ServiceResult<T, TError>> ExecuteAsync<T, TError>(Func<Task<ServiceResult<T, TError>>> func, bool refreshToken) where TError : ErrorBase
    {
        var context = ContextFactory();
        var result = await func().ConfigureAwait(false);
        if (result.Error?.Type == ErrorType.Unauthorized)
        {
            // The request must come before the second call, which can then run with a new token. A
            // second refusal goes back to the caller.
            context.RequestTokenRefresh();
            result = await func().ConfigureAwait(false);
        }
        // With refreshToken set, a successful call also requests a refresh.
        if (refreshToken && result.IsSuccess) context.RequestTokenRefresh();
        return result;
    }
}
