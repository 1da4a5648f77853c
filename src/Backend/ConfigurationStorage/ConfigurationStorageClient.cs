using System.Text;
using System.Text.Json;
using Gaming.ClientUtilities;
using Gaming.ConfigurationStorage.Contracts.V1;

namespace Gaming.ConfigurationStorage.Client.V1;

/// <summary>Asks which versions of the game the services accept.</summary>
public sealed class ConfigurationStorageClient(Uri serviceUri) : IConfigurationStorage
{
    static readonly JsonSerializerOptions ReadOptions = new() { PropertyNameCaseInsensitive = true };

    readonly HttpClient _httpClient = HttpTransport.Create(serviceUri, HttpTransport.Limit);

    public Task<ClientVersionRange> GetValidClientVersionsAsync() => GetValidClientVersionsAsync(TimeSpan.FromSeconds(1));

    public Task<ClientVersionRange> GetValidClientVersionsAsync(TimeSpan timeout) =>
        ReadAsync<ClientVersionRange>(HttpMethod.Get, "/valid-range").WaitAsync(timeout);

    public Task RegisterClientVersionAsync(string adminAccessToken, Version version) =>
        SendAsync(HttpMethod.Put, Address(version, adminAccessToken), """{ "restore": false }""");

    public Task RestoreClientVersionAsync(string adminAccessToken, Version version) =>
        SendAsync(HttpMethod.Put, Address(version, adminAccessToken), """{ "restore": true }""");

    public Task DeprecateClientVersionAsync(string adminAccessToken, Version version) =>
        SendAsync(HttpMethod.Delete, Address(version, adminAccessToken));

    public Task<IEnumerable<ClientVersion>> GetRegisteredVersionsAsync(string adminAccessToken, bool includeDeprecated = false) =>
        ReadAsync<IEnumerable<ClientVersion>>(HttpMethod.Get, $"?includeDeprecated={includeDeprecated}&adminAccessToken={Uri.EscapeDataString(adminAccessToken)}");

    static string Address(Version version, string adminAccessToken) => $"/{version}?adminAccessToken={Uri.EscapeDataString(adminAccessToken)}";

    async Task<T> ReadAsync<T>(HttpMethod method, string rest) =>
        JsonSerializer.Deserialize<T>(await SendAsync(method, rest).ConfigureAwait(false), ReadOptions) ?? throw new JsonException("The answer is empty.");

    async Task<string> SendAsync(HttpMethod method, string rest, string? body = null)
    {
        using var request = new HttpRequestMessage(method, "/api/v1/configuration/versions" + rest) { Content = body == null ? null : new StringContent(body, Encoding.UTF8, "application/json") };
        using var response = await _httpClient.SendAsync(request).ConfigureAwait(false);
        response.EnsureSuccessStatusCode();
        return await response.Content.ReadAsStringAsync().ConfigureAwait(false);
    }
}
