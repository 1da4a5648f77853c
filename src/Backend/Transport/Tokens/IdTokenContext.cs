using System.Collections.Concurrent;

namespace Gaming.TokenExchange.Abstractions;

/// <summary>The exchanged token of a user, reused until a refresh is requested.</summary>
public sealed class IdTokenContext
{
    static readonly ConcurrentDictionary<string, IdTokenContext> Cache = new();

    readonly SemaphoreSlim _semaphoreSlim = new(1);

    IdTokenContext() { }

    public static IdTokenContext Shared => For("");

    public string? IdToken { get; set; }

    public bool IsRefreshRequested { get; set; } = true;

    public static IdTokenContext For(string name) => Cache.GetOrAdd(name, _ => new());

    public void RequestTokenRefresh() => IsRefreshRequested = true;

    public void SetIdToken(string? idToken, bool requestRefresh) => (IdToken, IsRefreshRequested) = (idToken, requestRefresh);

    /// <summary>Locks the exchange until the result is disposed, so that only one runs at a time.</summary>
    public async Task<Lock> LockRefreshingAsync()
    {
        await _semaphoreSlim.WaitAsync().ConfigureAwait(false);
        return new(_semaphoreSlim);
    }

    public sealed class Lock(SemaphoreSlim semaphore) : IDisposable
    {
        public void Dispose() => semaphore.Release();
    }
}
