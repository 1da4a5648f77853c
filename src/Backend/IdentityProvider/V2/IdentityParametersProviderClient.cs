using Gaming.ClientUtilities;
using Gaming.IdentityProvider.Contracts.V2;
using Microsoft.IdentityModel.Tokens;

namespace Gaming.IdentityProvider.Client.V2;

/// <summary>Loads the keys with which the service signs its tokens.</summary>
public sealed class IdentityParametersProviderClient(Uri identityProviderUri, TimeSpan? timeout = null) : IIdentityParametersProvider, IDisposable
{
    readonly HttpClient _httpClient = HttpTransport.Create(identityProviderUri, timeout ?? HttpTransport.Limit);

    public TokenValidationParameters Parameters { get; } = TokenRules.Create();

    public async Task<JsonWebKeySet> GetJsonWebKeysAsync() => new(await _httpClient.GetStringAsync("/api/v2/identity/keys").ConfigureAwait(false));

    public void Dispose() => _httpClient.Dispose();
}
