using System.Net.Http.Headers;
using System.Net.Http.Json;
using System.Text;
using System.Text.Json;
using Gaming.FunctionalExtensions;
using Gaming.ServiceModel.ErrorFlow;

namespace Gaming.ClientUtilities;

/// <summary>Sends typed requests to a service that speaks JSON.</summary>
public abstract class ClientBase(Uri serviceUri, Func<Task<string?>> idTokenFactory, TimeSpan? timeout = null) : IDisposable
{
    protected const string DeleteWithBodyObsoletionJustification = "Delete requests should not have body.";

    static readonly HttpMethod Patch = new("PATCH");
    static readonly JsonSerializerOptions ReadOptions = new() { PropertyNameCaseInsensitive = true };

    readonly Func<Task<string?>> _idTokenFactory = idTokenFactory ?? throw new ArgumentNullException(nameof(idTokenFactory));
    readonly HttpClient _httpClient = HttpTransport.Create(serviceUri, timeout ?? HttpTransport.Limit);

    public virtual void Dispose()
    {
        _httpClient.Dispose();
        GC.SuppressFinalize(this);
    }

    protected Task<ServiceResult<T, Error>> GetAsync<T>(string requestUri) => GetAsync<T, ErrorType, Error>(requestUri);

    protected Task<ServiceResult<T, TError>> GetAsync<T, TErrorType, TError>(string requestUri)
        where TErrorType : ErrorType<TErrorType>, new()
        where TError : Error<TErrorType, TError>, new() =>
        SendAsync<T, TErrorType, TError>(Request(HttpMethod.Get, requestUri));

    protected Task<ServiceResult<T, Error>> PostAsync<T>(string requestUri, object? body) => PostAsync<T, ErrorType, Error>(requestUri, body);

    protected Task<ServiceResult<T, TError>> PostAsync<T, TErrorType, TError>(string requestUri, object? body)
        where TErrorType : ErrorType<TErrorType>, new()
        where TError : Error<TErrorType, TError>, new() =>
        SendAsync<T, TErrorType, TError>(Request(HttpMethod.Post, requestUri, body));

    protected Task<ServiceResult<T, Error>> PutAsync<T>(string requestUri, object? body) => PutAsync<T, ErrorType, Error>(requestUri, body);

    protected Task<ServiceResult<T, TError>> PutAsync<T, TErrorType, TError>(string requestUri, object? body)
        where TErrorType : ErrorType<TErrorType>, new()
        where TError : Error<TErrorType, TError>, new() =>
        SendAsync<T, TErrorType, TError>(Request(HttpMethod.Put, requestUri, body));

    protected Task<ServiceResult<T, Error>> PatchAsync<T>(string requestUri, object? body) => PatchAsync<T, ErrorType, Error>(requestUri, body);

    protected Task<ServiceResult<T, TError>> PatchAsync<T, TErrorType, TError>(string requestUri, object? body)
        where TErrorType : ErrorType<TErrorType>, new()
        where TError : Error<TErrorType, TError>, new() =>
        SendAsync<T, TErrorType, TError>(Request(Patch, requestUri, body));

    protected Task<ServiceResult<T, Error>> DeleteAsync<T>(string requestUri) => DeleteAsync<T, ErrorType, Error>(requestUri);

    protected Task<ServiceResult<T, TError>> DeleteAsync<T, TErrorType, TError>(string requestUri)
        where TErrorType : ErrorType<TErrorType>, new()
        where TError : Error<TErrorType, TError>, new() =>
        SendAsync<T, TErrorType, TError>(Request(HttpMethod.Delete, requestUri));

    [Obsolete(DeleteWithBodyObsoletionJustification)]
    protected Task<ServiceResult<T, Error>> DeleteAsync<T>(string requestUri, object? body) => DeleteAsync<T, ErrorType, Error>(requestUri, body);

    [Obsolete(DeleteWithBodyObsoletionJustification)]
    protected Task<ServiceResult<T, TError>> DeleteAsync<T, TErrorType, TError>(string requestUri, object? body)
        where TErrorType : ErrorType<TErrorType>, new()
        where TError : Error<TErrorType, TError>, new() =>
        SendAsync<T, TErrorType, TError>(Request(HttpMethod.Delete, requestUri, body));

    protected static HttpContent? Serialize(object? item) =>
        item == null ? null : new StringContent(JsonSerializer.Serialize(item, item.GetType()), Encoding.UTF8, "application/json");

    /// <summary>Converts refusals, time-outs and unreadable answers into errors. Throws only when the connection fails.</summary>
    protected async Task<ServiceResult<T, TError>> SendAsync<T, TErrorType, TError>(HttpRequestMessage request)
        where TErrorType : ErrorType<TErrorType>, new()
        where TError : Error<TErrorType, TError>, new()
    {
        try
        {
            request.Headers.Accept.Clear();
            request.Headers.Accept.Add(new("application/json"));
            if (await _idTokenFactory().ConfigureAwait(false) is { } token) request.Headers.Authorization = new("Bearer", token);
            using var response = await _httpClient.SendAsync(request).ConfigureAwait(false);
            if (!response.IsSuccessStatusCode) return await ReadErrorAsync<TErrorType, TError>(response).ConfigureAwait(false);
            return await ReadValueAsync<T>(response).ConfigureAwait(false);
        }
        catch (Exception ex) when (ex is not HttpRequestException)
        {
            return Error<TErrorType, TError>.Unknown(ex.ToString());
        }
        finally { request.Dispose(); }
    }

    static async Task<T?> ReadValueAsync<T>(HttpResponseMessage response)
    {
        if (typeof(T) == typeof(Unit)) return (T)(object)Unit.Instance;
        if (response.Content.Headers.ContentLength == 0 && default(T) is null) return default;
        return await response.Content.ReadFromJsonAsync<T>(ReadOptions).ConfigureAwait(false);
    }

    static async Task<TError> ReadErrorAsync<TErrorType, TError>(HttpResponseMessage response)
        where TErrorType : ErrorType<TErrorType>, new()
        where TError : Error<TErrorType, TError>, new()
    {
        var reason = $"The server returned {response.Describe()}";
        if (response.Content.Headers.ContentType?.MediaType?.EndsWith("json", StringComparison.OrdinalIgnoreCase) != true)
            return Error<TErrorType, TError>.Unknown($"{reason}. Body:{Environment.NewLine}{await response.ReadShortBodyAsync().ConfigureAwait(false)}");
        var problem = await response.Content.ReadFromJsonAsync<ProblemDetails>(ReadOptions).ConfigureAwait(false);
        return problem == null
            ? Error<TErrorType, TError>.Unknown(reason)
            : Error<TErrorType, TError>.Create(ErrorType<TErrorType>.Parse(problem.Title), problem.Detail ?? reason, ErrorBase.ToDetails(problem.Extensions));
    }

    static HttpRequestMessage Request(HttpMethod method, string requestUri, object? body = null) => new(method, requestUri) { Content = Serialize(body) };
}
