using Gaming.Facade;
using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;
using Gaming.Http.Abstractions;
using HttpMethod = Gaming.Http.Abstractions.HttpMethod;

public sealed class HttpModuleTests
{
    readonly GamingServicesV1 _facade = new();

    [Fact]
    public async Task The_address_is_the_one_set_and_the_rest_keeps_its_defaults()
    {
        Uri? address = null;
        uint? count = null;
        _facade.Configure(c => c.WithServerUrl(new("http://127.0.0.1:1/x")), _ => Assert.Fail("valid"));
        await _facade.GetServerUrl().HandleResultAsync(async url => address = url, Callbacks.Throw);
        await _facade.GetRetryCount().HandleResultAsync(async retries => count = retries, Callbacks.Throw);

        Assert.Equal(("http://127.0.0.1:1/x", 3u), (address!.ToString(), count));
    }

    [Fact]
    public async Task A_client_repeats_what_may_pass_and_changes_requests_within_a_scope()
    {
        var left = 2;
        using var server = new LoopbackServer(_ => LoopbackServer.Answer(left-- > 0 ? 503 : 200, "text/plain", ""));
        _facade.Configure(c => c.WithServerUrl(new(server.Address, "base")).WithDefaultRetryInterval(TimeSpan.Zero), _ => Assert.Fail("valid"));
        IHttpClient client = null!;
        await _facade.GetHttpClient().HandleResultAsync(async made => client = made, Callbacks.Throw);
        using (client.RequestInterceptor(request => request with { Path = request.Path.Join("users") }))
            await client.SendAsync(new(HttpMethod.GET, "api", new QueryString(), new HttpHeaders()));
        await client.SendAsync(new(HttpMethod.DELETE, "api", new QueryString(), new HttpHeaders()));

        Assert.Equal(["GET /api/users?", "GET /api/users?", "GET /api/users?", "DELETE /api?"], server.Requests.Select(request => $"{request.Method} {request.Target}"));
    }
}
