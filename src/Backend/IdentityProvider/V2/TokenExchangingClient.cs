using System.Collections.Concurrent;
using System.Security.Claims;
using Gaming.IdentityProvider.Client.V2.Retryable;
using Gaming.IdentityProvider.Client.V2.Traceable;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.ServiceModel.ErrorFlow;
using Gaming.TokenExchange.Abstractions;
using Microsoft.IdentityModel.JsonWebTokens;

namespace Gaming.IdentityProvider.Client.V2;

/// <summary>Exchanges the player's token for one that the newer services accept, and reuses that until a refresh is requested.</summary>
public abstract class TokenExchangingClient
{
    static readonly ConcurrentDictionary<string, ServiceResult<UserId, string>> Cache = new();
    static readonly ConcurrentDictionary<string, IReadOnlyCollection<Claim>> ClaimsCache = new();
    static readonly JsonWebTokenHandler JwtHandler = new();

    protected TokenExchangingClient(Uri identityProviderUri, Func<Task<string?>> idTokenFactory, TimeSpan? timeout, int retryCount)
    {
        (Timeout, RetryCount) = (timeout, retryCount);
        IdTokenFactory = () => GetTokenAsync(idTokenFactory);
        ContextFactory = () => Context ?? IdTokenContext.Shared;
        var client = new IdentityProviderClient(identityProviderUri, () => Task.FromResult<string?>(null), timeout);
        var traced = new TraceableIdentityProvider(client, () => Task.FromResult(GetUserIdOrDefault(Context?.IdToken)));
        IdentityProvider = new RetryableIdentityProvider(traced, retryCount);
    }

    protected IIdentityProvider IdentityProvider { get; }

    protected IdTokenContext? Context { get; private set; }

    protected Func<Task<string?>> IdTokenFactory { get; }

    protected Func<IdTokenContext> ContextFactory { get; }

    protected TimeSpan? Timeout { get; }

    protected int RetryCount { get; }

    public static ServiceResult<UserId, string> GetUserId(string? idToken)
    {
        return idToken == null ? UserId.Empty : Cache.GetOrAdd(idToken, Read);

        static ServiceResult<UserId, string> Read(string token)
        {
            try { return new UserId(Guid.Parse(GetClaims(token).Single(claim => claim.Type == "nameid").Value)); }
            catch (Exception ex) { return ex.Message; }
        }
    }

    public static UserId GetUserIdOrDefault(string? idToken) => GetUserId(idToken) is { IsSuccess: true, Value: var user } ? user : UserId.Empty;

    public static IReadOnlyCollection<Claim> GetClaims(string? idToken) =>
        idToken == null ? [] : ClaimsCache.GetOrAdd(idToken, token => [.. JwtHandler.ReadJsonWebToken(token).Claims]);

    public static string? GetFirstClaimOrDefault(string? idToken, string type) => GetClaims(idToken).FirstOrDefault(claim => claim.Type == type)?.Value;

    protected async Task<UserId> GetOriginatorAsync()
    {
        try { return GetUserIdOrDefault(await IdTokenFactory().ConfigureAwait(false)); }
        catch (Exception) { return UserId.Empty; }
    }

    /// <summary>The current user, or the reason why there is none. Throws when the connection fails.</summary>
    protected async Task<ServiceResult<UserId, string>> GetUserIdAsync()
    {
        try { return GetUserId(await IdTokenFactory().ConfigureAwait(false)); }
        catch (Exception ex) when (ex is not HttpRequestException) { return ex.Message; }
    }

    async Task<string?> GetTokenAsync(Func<Task<string?>> factory)
    {
        var token = await factory().ConfigureAwait(false);
        var user = GetUserId(token);
        var context = Context = IdTokenContext.For(user.IsSuccess ? user.Value.ToString() : "");
        if (context.IdToken == null) context.SetIdToken(token, requestRefresh: true);
        if (!context.IsRefreshRequested) return context.IdToken;
        using (await context.LockRefreshingAsync().ConfigureAwait(false))
            if (context.IsRefreshRequested) context.SetIdToken(await RefreshTokenAsync(token).ConfigureAwait(false), requestRefresh: false);
        return context.IdToken;
    }

    async Task<string?> RefreshTokenAsync(string? token)
    {
        var result = await IdentityProvider.AuthenticateAsync("Guest", token).ConfigureAwait(false);
        return result.IsSuccess ? result.Value : throw new InvalidOperationException($"{result.Error.Type}: {result.Error.Details}.");
    }
}
