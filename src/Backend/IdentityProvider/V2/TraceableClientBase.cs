/*
 * Gives client wrappers a common way to trace calls: derived classes call Contract through
 * TraceAsync, which delegates to TracedCall.RunAsync, and Dispose passes on to the contract if
 * that is disposable.
 */
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.ServiceModel.ErrorFlow;
using Gaming.Tracing;

namespace Gaming.IdentityProvider.Client.V2;

/// <summary>Traces each call of a service client.</summary>
public abstract class TraceableClientBase<TContract>(TContract contract, Func<Task<UserId>> originatorProvider) : IDisposable
{
    protected TContract Contract { get; } = contract;

    public void Dispose()
    {
        (Contract as IDisposable)?.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// callerMemberName has no default here, so the derived method must pass its own name for the
    /// span and the failure log.
    /// </summary>
    protected Task<ServiceResult<TValue, TError>> TraceAsync<TValue, TError>(UserId? userId, object args, Func<Task<ServiceResult<TValue, TError>>> func, Func<TValue, object>? resultSelector, string callerMemberName)
        where TError : ErrorBase =>
        TracedCall.RunAsync(typeof(TraceableClientBase<TContract>), userId, args, originatorProvider, func, resultSelector,
            error => Log.Warning(error.Reason, callerMemberName).Set("errorType", error.Type.ToString()).Set("details", error.Details.ToJsonString()), callerMemberName);
}
