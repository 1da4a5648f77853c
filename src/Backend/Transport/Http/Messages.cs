namespace Gaming.Http.Abstractions;

public sealed record HttpHeaders;

public sealed record HttpRequest(HttpMethod Method, HttpPath Path, QueryString Query, HttpHeaders Headers)
{
    public uint RetryCount { get; init; } = 3;

    public TimeSpan RetryInterval { get; init; } = TimeSpan.FromSeconds(10);

    public TimeSpan RequestTimeout { get; init; } = TimeSpan.FromSeconds(60);
}

/// <summary>Shows only that an answer has arrived.</summary>
public record HttpResponse;

public sealed record HttpResponse<T> : HttpResponse;

public sealed record ServiceEndpoint(string Scheme, string Domain, HttpPath Path);

public interface IHttpClient
{
    Task<HttpResponse> SendAsync(HttpRequest req);

    /// <summary>Changes all requests of the current asynchronous flow until the result is disposed.</summary>
    IDisposable RequestInterceptor(Func<HttpRequest, HttpRequest> interceptor);
}
