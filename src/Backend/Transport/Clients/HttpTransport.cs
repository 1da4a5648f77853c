namespace Gaming.ClientUtilities;

/// <summary>The one place that makes a client for a service.</summary>
public static class HttpTransport
{
    const long MaxAnswer = 64 << 20;

    // One pool of connections for the process. No cookies: the services name the user in each request.
    static readonly HttpMessageHandler Sockets = new SocketsHttpHandler { UseCookies = false, PooledConnectionLifetime = TimeSpan.FromMinutes(5) };

    /// <summary>How long a request may take where its client says nothing else.</summary>
    public static TimeSpan Limit { get; } = TimeSpan.FromSeconds(4);

    /// <summary>Answers requests in place of the network while it is set.</summary>
    public static HttpMessageHandler? Answers { get; set; }

    /// <summary>A client for the services at this address. The limit holds for the whole request, the body of the answer included.</summary>
    public static HttpClient Create(Uri? address, TimeSpan limit) =>
        new(new WholeAnswer(limit), disposeHandler: false) { BaseAddress = address, Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>Sends a request for a caller who reads the answer as it comes, and ends it by the token.</summary>
    public static async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        using var invoker = new HttpMessageInvoker(Answers ?? Sockets, disposeHandler: false);
        return await invoker.SendAsync(request, cancellationToken).ConfigureAwait(false);
    }

    // HttpClient's own limit ends with the headers where the caller reads the body as a stream.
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
