using System.Net;
using System.Net.Http.Json;
using System.Text;
using System.Text.Json;
using Gaming.ClientUtilities;
using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.ServiceModel.ErrorFlow;
using Gaming.ServiceModel.Serialization;
using Error = Gaming.IdentityProvider.Contracts.V2.Error;

namespace Gaming.IdentityProvider.Client.V2;

/// <summary>Sends a request and converts the answer into a value or an error. Throws only when the connection fails.</summary>
public abstract class ClientBase(Uri identityProviderUri, Func<Task<string?>> idTokenFactory, TimeSpan? timeout = null) : IDisposable
{
    static readonly JsonSerializerOptions SerializerSettings = new JsonSerializerOptions().ConfigureForServiceModel();

    protected static QueryStringBuilder Query => QueryStringBuilder.Create();

    protected Func<Task<string?>> IdTokenFactory { get; } = idTokenFactory;

    protected HttpClient HttpClient { get; } = HttpTransport.Create(identityProviderUri, timeout ?? HttpTransport.Limit);

    public void Dispose()
    {
        HttpClient.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static string Segment(string value) =>
        value is "" or "." or ".." ? throw new ArgumentException($"'{value}' cannot be part of an address.", nameof(value)) : Uri.EscapeDataString(value);

    protected static QueryStringBuilder Page(PagingParameters? paging) => Query.Add("take", paging?.Take).Add("skip", paging?.Skip);

    protected static async Task<ServiceResult<IReadOnlyCollection<TValue>, Error>> SelectAsync<T, TValue>(Task<ServiceResult<T[], Error>> call, Func<T, TValue> select)
    {
        var result = await call.ConfigureAwait(false);
        return result.IsSuccess ? ServiceResult<IReadOnlyCollection<TValue>, Error>.Success([.. (result.Value ?? []).Select(select)]) : result.Error;
    }

    protected async Task<ServiceResult<T, Error>> SendAsync<T>(HttpMethod method, string address, object? body = null)
    {
        try
        {
            using var request = new HttpRequestMessage(method, address) { Content = body == null ? null : Serialize(body) };
            request.Headers.Accept.Add(new("application/json"));
            if (await IdTokenFactory().ConfigureAwait(false) is { } token) request.Headers.Authorization = new("Bearer", token);
            using var response = await HttpClient.SendAsync(request).ConfigureAwait(false);
            return response.IsSuccessStatusCode
                ? ServiceResult<T, Error>.Success(await DeserializeAsync<T>(response.Content).ConfigureAwait(false))
                : await CreateErrorAsync(response).ConfigureAwait(false);
        }
        catch (Exception ex) when (ex is not HttpRequestException) { return Error.Unknown(ex.ToString()); }
    }

    static StringContent Serialize(object item) => new(JsonSerializer.Serialize(item, item.GetType(), SerializerSettings), Encoding.UTF8, "application/json");

    static async Task<T?> DeserializeAsync<T>(HttpContent content) =>
        typeof(T) == typeof(Unit) ? (T)(object)Unit.Instance : await content.ReadFromJsonAsync<T>(SerializerSettings).ConfigureAwait(false);

    static async Task<Error> CreateErrorAsync(HttpResponseMessage response)
    {
        var details = $"The server returned {response.Describe()}. Body:{Environment.NewLine}{await response.ReadShortBodyAsync().ConfigureAwait(false)}";
        return response.StatusCode switch
        {
            HttpStatusCode.Unauthorized => Error.Unauthorized(details),
            HttpStatusCode.NotFound => Error.NotFound(details),
            HttpStatusCode.Conflict => Error.Conflict(details),
            _ => Error.Unknown(details),
        };
    }
}
