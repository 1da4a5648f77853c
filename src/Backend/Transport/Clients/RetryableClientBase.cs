/*
 * Lets derived clients wrap a contract call in RetryAsync, which runs it at most RetryCount + 1
 * times, without a pause between attempts.
 */
using System.Net;
using Gaming.ServiceModel.ErrorFlow;

namespace Gaming.ClientUtilities;

/// <summary>Repeats calls that failed for a reason that may be temporary.</summary>
public abstract class RetryableClientBase<TContract>(TContract contract, int retryCount) : IDisposable
{
    protected TContract Contract { get; } = contract;

    protected int RetryCount { get; } = retryCount;

    public void Dispose()
    {
        (Contract as IDisposable)?.Dispose();
        GC.SuppressFinalize(this);
    }

    protected async Task<ServiceResult<T, TError>> RetryAsync<T, TError>(Func<Task<ServiceResult<T, TError>>> func) where TError : ErrorBase
    {
        // A RetryCount of 2 gives left = 2, 1, 0, so three calls.
        for (var left = RetryCount; ; left--)
        {
            try
            {
                var result = await func().ConfigureAwait(false);
                // Only Unknown errors are repeated. At left = 0 the result is returned whatever it
                // is, and an exception passes the filter below.
                if (left <= 0 || result.IsSuccess || result.Error.Type != ErrorType.Unknown) return result;
            }
            catch (Exception ex) when (left > 0 && ex is HttpRequestException or WebException or ApplicationException) { }
        }
    }
}
