using Gaming.IdentityProvider.Client.V2;
using Gaming.IdentityProvider.Client.V2.Retryable;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.ServiceModel.Authorization.Abstractions;
using Gaming.TokenExchange.Abstractions;

public sealed class ClientV2Tests
{
    static readonly UserId User = UserId.New();

    public static TheoryData<string, Func<Uri, Task>> Calls => new()
    {
        { "GET /api/v2/contracts?take=10&skip=20&fields=id", at => new AccessManagerClient(at, NoToken).ListContractIdsAsync(new(20, 10)) },
        { "GET /api/v2/contracts", at => new AccessManagerClient(at, NoToken).GetContractsAsync(null) },
        { "PUT /api/v2/roles/r%20x?isDefault=True&isContract=False", at => new AccessManagerClient(at, NoToken).RegisterRoleAsync("r x", true, false) },
        { "PUT /api/v2/roles/r/permissions/op?area=Any", at => new AccessManagerClient(at, NoToken).AddPermissionToRoleAsync("r", new("op", Area.Any)) },
        { $"PUT /api/v2/users/{User}/scopes/s/v?single=true", at => new ScopeManagerClient(at, NoToken).SetScopeValueAsync(User, "s", "v") },
        { $"DELETE /api/v2/users/{User}/attributes/a/v", at => new AttributeManagerClient(at, NoToken).RemoveAttributeValueAsync(User, "a", "v") },
        { $$"""PUT /api/v2/users/{{User}}/accounts/Google?force=False {"accessToken":"t"}""", at => new IdentityProviderClient(at, NoToken).AssignAccountAsync(User, "Google", "t", false) },
        { "GET /api/v2/identity/authenticate/Guest?accessToken=a%2Bb%2F%3D", at => new IdentityProviderClient(at, NoToken).AuthenticateAsync("Guest", "a+b/=") },
        { """PUT /api/v2/services/s {"contracts":[],"permissions":[{"operationId":"o","area":null}]}""", at => new ServiceRegistryClient(at, NoToken).RegisterServiceAsync(new("s", []), [new("o", null)]) },
    };

    [Theory]
    [MemberData(nameof(Calls), DisableDiscoveryEnumeration = true)]
    public async Task Each_call_is_one_request(string expected, Func<Uri, Task> call)
    {
        using var server = new LoopbackServer(_ => LoopbackServer.Answer(200, "application/json", "null"));
        await call(server.Address);
        var request = Assert.Single(server.Requests);

        Assert.Equal(expected, $"{request.Method} {request.Target} {request.Text}".TrimEnd());
    }

    [Theory]
    [InlineData(500, 3, ErrorType.Unknown)]
    [InlineData(404, 1, ErrorType.NotFound)]
    [InlineData(401, 1, ErrorType.Unauthorized)]
    public async Task Only_what_may_pass_is_tried_again(int status, int requests, ErrorType type)
    {
        using var server = new LoopbackServer(_ => LoopbackServer.Answer(status, "text/plain", "no"));
        using var client = new RetryableIdentityProvider(new IdentityProviderClient(server.Address, NoToken), 2);

        Assert.Equal(type, (await client.AuthenticateAsync("Guest", "x")).Error!.Type);
        Assert.Equal(requests, server.Requests.Count);
    }

    [Fact]
    public async Task Two_first_requests_make_one_exchange_and_a_refused_one_is_tried_again()
    {
        var (mine, answers) = (Tokens.For(User.Value, "Guest"), 0);
        using var server = new LoopbackServer(_ => answers++ == 0 ? LoopbackServer.Answer(401, "text/plain", "not yet") : LoopbackServer.Answer(200, "application/json", $"\"{Tokens.For(User.Value, "Guest")}\""));
        var client = new Client(server.Address, mine);
        await Assert.ThrowsAsync<InvalidOperationException>(client.Token);
        var tokens = await Task.WhenAll(client.Token(), client.Token());

        Assert.Equal(tokens[0], tokens[1]);
        Assert.NotEqual(mine, tokens[0]);
        Assert.Equal(2, server.Requests.Count);
        Assert.Equal(User, await client.Who());
        IdTokenContext.For($"{User}").RequestTokenRefresh();
        await client.Token();
        Assert.Equal(3, server.Requests.Count);
    }

    static Task<string?> NoToken() => Task.FromResult<string?>(null);

    sealed class Client(Uri address, string token) : TokenExchangingClient(address, () => Task.FromResult<string?>(token), null, 0)
    {
        public Task<string?> Token() => IdTokenFactory();

        public Task<UserId> Who() => GetOriginatorAsync();
    }
}
