/*
 * Sends a request through three steps: the interceptor of the current flow may replace it, the
 * retry policy runs the send, and each attempt builds its message from the server address, path,
 * query and additional headers. The caller learns that an answer arrived, not its status.
 */
using System.Collections.Immutable;
using Gaming.ClientUtilities;
using Gaming.Http.Abstractions;
using Polly;
using Polly.Retry;

namespace Gaming.Http;

/// <summary>Sends requests to one server, and repeats them after temporary failures.</summary>
public sealed class HttpClient : IHttpClient
{
    /// <summary>
    /// Shared by all instances, so that they use the same connections.
    /// </summary>
    static readonly System.Net.Http.HttpClient _httpClient = HttpTransport.Create(null, HttpTransport.Limit);

    readonly Uri _serverUrl;
    readonly ImmutableDictionary<string, string> _additionalHeaders;
    readonly ResiliencePipeline<HttpResponseMessage> _policy;
    /// <summary>
    /// Flows with the asynchronous call, so parallel flows do not see each other's interceptor.
    /// </summary>
    readonly AsyncLocal<Func<HttpRequest, HttpRequest>?> _interceptor = new();

    public HttpClient(Uri serverUrl, uint retryCount, TimeSpan retryInterval, ImmutableDictionary<string, string> additionalHeaders)
    {
        (_serverUrl, _additionalHeaders) = (serverUrl, additionalHeaders);
        // The retry strategy does not accept zero attempts, so zero uses an empty pipeline. A
        // retryCount of 3 allows four sends in all.
        _policy = retryCount == 0 ? ResiliencePipeline<HttpResponseMessage>.Empty : new ResiliencePipelineBuilder<HttpResponseMessage>()
            .AddRetry(new()
            {
                MaxRetryAttempts = (int)Math.Min(retryCount, int.MaxValue),
                Delay = retryInterval,
                BackoffType = DelayBackoffType.Constant,
                ShouldHandle = outcome => ValueTask.FromResult(IsPassing(outcome.Outcome)),
            })
            .Build();
    }

    public async Task<HttpResponse> SendAsync(HttpRequest req)
    {
        req = _interceptor.Value?.Invoke(req) ?? req;
        // ToMessage is called inside the delegate because a request message cannot be sent twice.
        using var response = await _policy.ExecuteAsync(async token => await _httpClient.SendAsync(ToMessage(req), token).ConfigureAwait(false)).ConfigureAwait(false);
        return new();
    }

    public IDisposable RequestInterceptor(Func<HttpRequest, HttpRequest> interceptor)
    {
        _interceptor.Value = interceptor;
        return new Scope(_interceptor);
    }

    /// <summary>
    /// True for failures worth repeating: 503 and 408 are, 404 is not.
    /// </summary>
    static bool IsPassing(Outcome<HttpResponseMessage> outcome) =>
        outcome.Exception is HttpRequestException || outcome.Result is { } response && ((int)response.StatusCode >= 500 || (int)response.StatusCode == 408);

    HttpRequestMessage ToMessage(HttpRequest req)
    {
        var message = new HttpRequestMessage(new(req.Method.Name), new Uri(_serverUrl, $"{req.Path}?{req.Query}"));
        foreach (var (name, value) in _additionalHeaders) message.Headers.TryAddWithoutValidation(name, value);
        return message;
    }

    sealed class Scope(AsyncLocal<Func<HttpRequest, HttpRequest>?> interceptor) : IDisposable
    {
        public void Dispose() => interceptor.Value = null;
    }
}
