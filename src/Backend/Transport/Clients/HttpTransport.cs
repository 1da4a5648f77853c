namespace Gaming.ClientUtilities;

/// <summary>Creates the HTTP clients for all services.</summary>
public static class HttpTransport
{
    const long MaxAnswer = 64 << 20;

    // All clients share these connections. Cookies are off, as each request names its user.
    static readonly HttpMessageHandler Sockets = new SocketsHttpHandler { UseCookies = false, PooledConnectionLifetime = TimeSpan.FromMinutes(5) };

    /// <summary>Default limit for a request.</summary>
    public static TimeSpan Limit { get; } = TimeSpan.FromSeconds(4);

    /// <summary>When set, answers all requests in place of the network.</summary>
    public static HttpMessageHandler? Answers { get; set; }

    /// <summary>Creates a client. The limit includes reading the whole answer.</summary>
    public static HttpClient Create(Uri? address, TimeSpan limit) =>
        new(new WholeAnswer(limit), disposeHandler: false) { BaseAddress = address, Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>Sends a request without a limit. The caller reads the answer as a stream and ends it with the token.</summary>
    public static async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        using var invoker = new HttpMessageInvoker(Answers ?? Sockets, disposeHandler: false);
        return await invoker.SendAsync(request, cancellationToken).ConfigureAwait(false);
    }

    // Applies the limit to the whole answer. HttpClient's own limit ends with the headers when the body is read as a stream.
    sealed class WholeAnswer(TimeSpan limit) : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            using var ends = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
            ends.CancelAfter(limit);
            try
            {
                var response = await HttpTransport.SendAsync(request, ends.Token).ConfigureAwait(false);
                await response.Content.LoadIntoBufferAsync(MaxAnswer, ends.Token).ConfigureAwait(false);
                return response;
            }
            catch (OperationCanceledException ex) when (!cancellationToken.IsCancellationRequested)
            {
                throw new TaskCanceledException($"The service did not answer within {limit.TotalSeconds:0.#} s.", new TimeoutException(ex.Message, ex));
            }
        }
    }
}
