using Gaming.ClientUtilities;
using Gaming.FunctionalExtensions;
using Gaming.ServiceModel.ErrorFlow;
using Gaming.TokenExchange.Abstractions;

public sealed class ClientBaseTests
{
    [Theory]
    [InlineData(200, "application/json", """{"NAME":"Ada","more":1}""", "Ada")]
    [InlineData(200, "application/json", "", "nothing")]
    [InlineData(200, "application/json", "{", "Unknown: System.Text.Json.JsonException*")]
    [InlineData(404, "text/html", "Not here", "Unknown: The server returned 404 Said (text/html). Body:\nNot here")]
    [InlineData(409, "application/problem+json", """{"title":"Late","detail":"too late","by":3}""", "Late: too late {\"by\":3}")]
    [InlineData(401, "application/json", """{"title":"Odd"}""", "Unknown: The server returned 401 Said (application/json) {}")]
    [InlineData(500, "application/json", "null", "Unknown: The server returned 500 Said (application/json)")]
    public async Task Every_answer_becomes_a_value_or_a_typed_error(int status, string type, string body, string expected)
    {
        using var server = new LoopbackServer(_ => LoopbackServer.Answer(status, type, body));
        using var client = new BirdClient(server.Address);
        var result = await client.Get();
        var text = result.IsSuccess ? result.Value?.Name ?? "nothing"
            : $"{result.Error.Type}: {result.Error.Reason.ReplaceLineEndings("\n")}{(type.Contains("json") && result.Error.Reason[0] != 'S' && body != "null" ? " " + result.Error.Details.ToJsonString() : "")}";

        Assert.Matches("^" + System.Text.RegularExpressions.Regex.Escape(expected).Replace("\\*", "[\\s\\S]*") + "$", text);
        Assert.Equal(("GET", "/birds?name=a%20b&age=2", "Bearer secret", "application/json"),
            (server.Requests[0].Method, server.Requests[0].Target, server.Requests[0].Headers["Authorization"], server.Requests[0].Headers["Accept"]));
    }

    [Fact]
    public async Task Silence_is_a_failure_within_the_limit_and_a_broken_connection_is_raised()
    {
        using var silent = new LoopbackServer(_ => null);
        using var stalled = new LoopbackServer(_ => LoopbackServer.Answer(200, "application/json", "{"u8.ToArray(), announced: 100));
        using var waiting = new BirdClient(silent.Address, TimeSpan.FromSeconds(.2));
        using var cut = new BirdClient(stalled.Address);
        using var refused = new BirdClient(LoopbackServer.Refused());

        Assert.Contains("did not answer within 0.2 s", (await waiting.Get()).Error!.Reason);
        await Assert.ThrowsAsync<HttpRequestException>(cut.Get);
        await Assert.ThrowsAsync<HttpRequestException>(refused.Get);
    }

    [Theory]
    [InlineData("Unknown Unknown ok", 1, "fails after 2")]
    [InlineData("Unknown Unknown ok", 3, "works after 3")]
    [InlineData("Late ok", 3, "fails after 1")]
    [InlineData("broken broken ok", 2, "works after 3")]
    public async Task Only_failures_that_may_pass_are_tried_again(string outcomes, int retries, string expected)
    {
        var (calls, script) = (0, outcomes.Split(' '));
        var result = await new Retrying(retries).Call(() => Task.FromResult<ServiceResult<Unit, BirdError>>(script[calls++] switch
        {
            "ok" => Unit.Instance,
            "broken" => throw new HttpRequestException(),
            var kind => BirdError.Create(BirdErrorType.Parse(kind), "", []),
        }));

        Assert.Equal(expected, $"{(result.IsSuccess ? "works" : "fails")} after {calls}");
    }

    [Fact]
    public async Task A_refused_token_is_renewed_once()
    {
        var context = IdTokenContext.For("someone");
        context.SetIdToken("old", requestRefresh: false);
        var calls = 0;
        var result = await new Refreshing(context).Call(() =>
        {
            calls++;
            return Task.FromResult<ServiceResult<Unit, BirdError>>(BirdError.Unauthorized("no"));
        });

        Assert.Equal((2, true, false), (calls, context.IsRefreshRequested, result.IsSuccess));
    }

    [Fact]
    public void Errors_combine_into_one()
    {
        var late = BirdErrorType.Parse("Late");
        var same = BirdError.Combine([
            BirdError.Create(late, "first", ErrorBase.ToDetails(new { ids = new[] { 1 }, a = 1 })),
            BirdError.Create(late, "second", ErrorBase.ToDetails(new { ids = new[] { 2 }, a = (int?)null })),
        ]);

        Assert.Equal("""Late first, second {"ids":[1,2],"a":null}""", $"{same.Type} {same.Reason} {same.Details.ToJsonString()}");
        Assert.Equal("Unknown (Unknown): {}", new Error().ToString());
        Assert.Equal(ErrorType.Unknown, Error.From(same).Type);
    }

    sealed record Bird(string Name);

    sealed class BirdErrorType : ErrorType<BirdErrorType>
    {
        public static BirdErrorType Late { get; } = RegisterErrorType(nameof(Late));
    }

    sealed class BirdError : Error<BirdErrorType, BirdError>;

    sealed class BirdClient(Uri address, TimeSpan? limit = null) : ClientBase(address, () => Task.FromResult<string?>("secret"), limit)
    {
        public Task<ServiceResult<Bird, BirdError>> Get() =>
            GetAsync<Bird, BirdErrorType, BirdError>("/birds" + QueryStringBuilder.Create().Add("name", "a b").Add("none", (int?)null).Add("age", 2));
    }

    sealed class Retrying(int count) : RetryableClientBase<object>(new(), count)
    {
        public Task<ServiceResult<Unit, BirdError>> Call(Func<Task<ServiceResult<Unit, BirdError>>> call) => RetryAsync(call);
    }

    sealed class Refreshing(IdTokenContext context) : RefreshTokenClientBase<object>(new(), () => context)
    {
        public Task<ServiceResult<Unit, BirdError>> Call(Func<Task<ServiceResult<Unit, BirdError>>> call) => ExecuteAsync(call, refreshToken: false);
    }
}
