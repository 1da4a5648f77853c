/*
 * Runs a service call inside a trace and a span, and records the user, arguments and chosen
 * result. RunAsync first asks for the originator, then makes the call; an error result is logged
 * and returned, while an exception is logged and rethrown.
 */
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.ServiceModel.ErrorFlow;
using Gaming.Tracing;

namespace Gaming.IdentityProvider.Client.V2;

/// <summary>Traces a call and returns its result unchanged.</summary>
static class TracedCall
{
    internal static async Task<ServiceResult<T, TError>> RunAsync<T, TError>(
        Type caller, UserId? user, object args, Func<Task<UserId>> originatorProvider, Func<Task<ServiceResult<T, TError>>> call, Func<T, object>? select, Action<TError> noteFailure, string member)
        where TError : class
    {
        using var trace = Trace.Start();
        using var span = Span.ForType(caller, member).SetArgs(args);
        // A null or empty user leaves the span without one.
        if (user is { } known && known != UserId.Empty) span.SetUser(known.Value);
        await NameOriginatorAsync(trace, originatorProvider, member).ConfigureAwait(false);
        try
        {
            var result = await call().ConfigureAwait(false);
            // select runs inside the try, so an exception from it reaches the caller although the
            // call succeeded.
            if (!result.IsSuccess) noteFailure(result.Error);
            else if (select != null && result.Value is { } value) span.SetResult(select(value));
            return result;
        }
        catch (Exception ex)
        {
            Log.Error(ex, member);
            throw;
        }
    }

    /// <summary>
    /// A failure to find the originator is logged and swallowed, so it doesn't stop the call
    /// itself.
    /// </summary>
    static async Task NameOriginatorAsync(ITraceWriter trace, Func<Task<UserId>> originatorProvider, string member)
    {
        try
        {
            var originator = await originatorProvider().ConfigureAwait(false);
            if (originator != UserId.Empty) trace.SetOriginator(originator.Value);
        }
        catch (Exception ex) { Log.Error("Error extracting name identity.", member).SetException(ex); }
    }
}
