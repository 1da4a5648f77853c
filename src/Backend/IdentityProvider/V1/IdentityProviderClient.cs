using System.Runtime.CompilerServices;
using System.Security.Claims;
using System.Security.Cryptography;
using System.Text.Json;
using Gaming.ClientUtilities;
using Gaming.IdentityProvider.Contracts.V1;
using Gaming.Tracing;
using Microsoft.IdentityModel.JsonWebTokens;
using Microsoft.IdentityModel.Tokens;

namespace Gaming.IdentityProvider.Client.V1;

public sealed class IdentityProviderClient(Uri identityProviderUrl) : IIdentityProvider, IDisposable
{
    static readonly JsonSerializerOptions ReadOptions = new() { PropertyNameCaseInsensitive = true };

    readonly HttpClient _http = HttpTransport.Create(identityProviderUrl, HttpTransport.Limit);
    JsonWebTokenHandler? _tokenHandler;

    public TokenValidationParameters Parameters { get; } = new()
    {
        RequireSignedTokens = true,
        ValidAlgorithms = [Constants.ALGORITHM],
        ValidateIssuer = true,
        ValidIssuer = Constants.ISSUER,
        ValidateAudience = true,
        ValidAudience = Constants.AUDIENCE,
        RequireAudience = true,
        ValidateLifetime = true,
        RequireExpirationTime = false,
        ValidateIssuerSigningKey = true,
        ValidateTokenReplay = true,
        ValidateActor = false,
    };

    public void Dispose() => _http.Dispose();

    public Task<string> AuthenticateAsync(string? accessToken, string accessOrigin) => GetAsync(
        $"/api/v1/Identity/Authenticate/{Segment(accessOrigin)}?accessToken={Encode(accessToken)}",
        content => content.ReadAsStringAsync(), new { accessOrigin });

    public Task AssignAccountAsync(string idToken, string accessToken, string accessOrigin, bool force) => GetAsync(
        $"/api/v1/Identity/AssignAccount/{Segment(accessOrigin)}?idToken={Encode(idToken)}&accessToken={Encode(accessToken)}&force={force}",
        _ => Task.FromResult(true), new { accessOrigin, force }, idToken);

    public Task UnassignAccountAsync(string idToken, string accessOrigin) => GetAsync(
        $"/api/v1/Identity/UnassignAccount/{Segment(accessOrigin)}?idToken={Encode(idToken)}",
        _ => Task.FromResult(true), new { accessOrigin }, idToken);

    public Task<JsonWebKeySet> GetJsonWebKeysAsync() =>
        GetAsync("/api/v1/Identity/Keys", async content => new JsonWebKeySet(await content.ReadAsStringAsync().ConfigureAwait(false)));

    public Task<byte[]> GetPublicKeyCspAsync() =>
        GetAsync("/api/v1/Identity/PublicKeyCsp", async content => Base64UrlEncoder.DecodeBytes(await content.ReadAsStringAsync().ConfigureAwait(false)));

    public Task<ClaimsPrincipal> DecodeIdTokenAsync(string idToken) => TraceAsync(async span =>
    {
        _tokenHandler ??= new();
        await EnsureParametersAsync().ConfigureAwait(false);
        var result = await _tokenHandler.ValidateTokenAsync(idToken, Parameters).ConfigureAwait(false);
        if (!result.IsValid) throw result.Exception;
        span.SetResult(result.ClaimsIdentity.Claims.Select(claim => new { claim.Type, claim.Value }));
        return new ClaimsPrincipal(result.ClaimsIdentity);
    }, null, idToken);

    // What follows is for administrators; the game's client does not offer it.
    public Task<string> AuthenticateAsAsync(string userId, string adminToken) => throw NotOffered();

    public Task RegisterPermissionsAsync(string idToken, PermissionSet permissions) => throw NotOffered();

    public Task RegisterRoleAsync(string idToken, string roleName) => throw NotOffered();

    public Task AssignPermissionAsync(string idToken, string roleName, string permissionName) => throw NotOffered();

    public Task DismissPermissionAsync(string idToken, string roleName, string permissionName) => throw NotOffered();

    public Task AssingRoleAsync(string idToken, string userId, string roleName) => throw NotOffered();

    public Task DismissRoleAsync(string idToken, string userId, string roleName) => throw NotOffered();

    static NotImplementedException NotOffered([CallerMemberName] string member = "") => new($"{member} is for administrators.");

    static string Encode(string? value) => Uri.EscapeDataString(value ?? "");

    static string Segment(string value) =>
        value is "" or "." or ".." ? throw new ArgumentException($"'{value}' cannot be part of an address.", nameof(value)) : Encode(value);

    async Task EnsureParametersAsync()
    {
        if (Parameters.IssuerSigningKey != null) return;
        using var span = Span.For(this);
        using var blob = new RSACryptoServiceProvider();
        blob.ImportCspBlob(await GetPublicKeyCspAsync().ConfigureAwait(false));
        Parameters.IssuerSigningKey = new RsaSecurityKey(blob.ExportParameters(includePrivateParameters: false));
    }

    Task<T> GetAsync<T>(string address, Func<HttpContent, Task<T>> read, object? args = null, string? idToken = null, [CallerMemberName] string member = "") =>
        TraceAsync(async _ =>
        {
            using var response = await _http.GetAsync(address).ConfigureAwait(false);
            await EnsureSuccess(response).ConfigureAwait(false);
            return await read(response.Content).ConfigureAwait(false);
        }, args, idToken, member);

    async Task<T> TraceAsync<T>(Func<ISpanWriter, Task<T>> work, object? args, string? idToken, [CallerMemberName] string member = "")
    {
        using var trace = Trace.Start();
        using var span = Span.For(this, member);
        try
        {
            if (args != null) span.SetArgs(args);
            if (idToken != null) NameUser(trace, span, idToken, member);
            return await work(span).ConfigureAwait(false);
        }
        catch (Exception ex)
        {
            Log.Error(ex, member);
            throw;
        }
    }

    static void NameUser(ITraceWriter trace, ISpanWriter span, string idToken, string member)
    {
        try
        {
            var user = Guid.Parse(idToken.ExtractNameIdentity()!);
            trace.SetOriginator(user);
            span.SetUser(user);
        }
        catch (Exception ex) { Log.Error("Error extracting name identity.", member).SetException(ex); }
    }

    async Task EnsureSuccess(HttpResponseMessage response)
    {
        if ((int)response.StatusCode < 400) return;
        using var span = Span.For(this);
        var problem = JsonSerializer.Deserialize<ProblemDetails>(await response.Content.ReadAsStringAsync().ConfigureAwait(false), ReadOptions)
            ?? throw new ApplicationException($"The server returned {response.Describe()}");
        throw (response.IsServerFault() ? null : problem.clrType) switch
        {
            nameof(UnknownAccessOriginException) => new UnknownAccessOriginException(problem.existingOrigins ?? [], problem.actualValue ?? ""),
            nameof(AccountAlreadyAssignedException) => new AccountAlreadyAssignedException(problem.accessOrigin ?? ""),
            _ => new ApplicationException(problem.title),
        };
    }
}
