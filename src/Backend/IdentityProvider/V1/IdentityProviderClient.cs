using System.Runtime.CompilerServices;
using System.Security.Claims;
using System.Security.Cryptography;
using Gaming.ClientUtilities;
using Gaming.IdentityProvider.Contracts.V1;
using Gaming.Tracing;
using Microsoft.IdentityModel.JsonWebTokens;
using Microsoft.IdentityModel.Tokens;

namespace Gaming.IdentityProvider.Client.V1;

public sealed class IdentityProviderClient(Uri identityProviderUrl) : TracedClient<ProblemDetails>(identityProviderUrl), IIdentityProvider
{
    JsonWebTokenHandler? _tokenHandler;

    public TokenValidationParameters Parameters { get; } = TokenRules.Create();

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

    // The following calls are for administrators and not supported by the game's client.
    public Task<string> AuthenticateAsAsync(string userId, string adminToken) => throw NotOffered();

    public Task RegisterPermissionsAsync(string idToken, PermissionSet permissions) => throw NotOffered();

    public Task RegisterRoleAsync(string idToken, string roleName) => throw NotOffered();

    public Task AssignPermissionAsync(string idToken, string roleName, string permissionName) => throw NotOffered();

    public Task DismissPermissionAsync(string idToken, string roleName, string permissionName) => throw NotOffered();

    public Task AssingRoleAsync(string idToken, string userId, string roleName) => throw NotOffered();

    public Task DismissRoleAsync(string idToken, string userId, string roleName) => throw NotOffered();

    static NotImplementedException NotOffered([CallerMemberName] string member = "") => new($"{member} is for administrators.");

    async Task EnsureParametersAsync()
    {
        if (Parameters.IssuerSigningKey != null) return;
        using var span = Span.For(this);
        using var blob = new RSACryptoServiceProvider();
        blob.ImportCspBlob(await GetPublicKeyCspAsync().ConfigureAwait(false));
        Parameters.IssuerSigningKey = new RsaSecurityKey(blob.ExportParameters(includePrivateParameters: false));
    }

    Task<T> GetAsync<T>(string address, Func<HttpContent, Task<T>> read, object? args = null, string? idToken = null, [CallerMemberName] string member = "") =>
        SendAsync(() => new(HttpMethod.Get, address), read, args, idToken, member);

    protected override Exception? Explain(ProblemDetails problem) => problem.clrType switch
    {
        nameof(UnknownAccessOriginException) => new UnknownAccessOriginException(problem.existingOrigins ?? [], problem.actualValue ?? ""),
        nameof(AccountAlreadyAssignedException) => new AccountAlreadyAssignedException(problem.accessOrigin ?? ""),
        _ => null,
    };
}
