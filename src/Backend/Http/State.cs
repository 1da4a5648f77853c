using Gaming.Http.Abstractions;

namespace Gaming.Facade;

sealed record State
{
    public bool IsLoaded { get; init; }

    public IHttpClient? HttpClient { get; init; }
}
