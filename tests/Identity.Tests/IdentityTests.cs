using Gaming.Facade;
using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;
using Gaming.IdentityProvider.Contracts.V1;

public sealed class IdentityTests : IDisposable
{
    static readonly Guid Guest = Guid.NewGuid(), Ann = Guid.NewGuid();

    readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    readonly List<string> _asked = [];
    readonly LoopbackServer _server;
    GamingServicesV1 _facade;
    Func<string, byte[]?> _answer = origin => LoopbackServer.Answer(200, "text/plain", Tokens.For(origin == "Guest" ? Guest : Ann, origin));

    public IdentityTests()
    {
        _server = new(request =>
        {
            var path = request.Target.Split('?')[0]["/api/v1/Identity/".Length..];
            lock (_asked) _asked.Add(path);
            return _answer(path.Split('/')[1]);
        });
        _facade = Restart();
    }

    public void Dispose()
    {
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public async Task A_guest_stays_the_same_after_a_restart_and_ends_with_a_social_login()
    {
        Assert.Equal($"{Guest}", (await Who()).UserId);
        _facade = Restart();
        Assert.Equal($"{Guest}", (await Who()).UserId);
        var before = await Who();
        Assert.Equal("in", await Login(AccessOrigin.Facebook));
        Assert.Equal("log out first", await Login(AccessOrigin.Facebook));

        Assert.Equal(["Authenticate/Guest", "Authenticate/Facebook"], _asked);
        Assert.Equal([AccessOrigin.Guest], before.ExistingOrigins);
        Assert.Equal($"{Ann}", (await Who()).UserId);
        Assert.Equal("Facebook.idt", Path.GetFileName(Assert.Single(Directory.GetFiles(_folder, "*.idt"))));
    }

    [Theory]
    [InlineData(200, "<html>Welcome to the Grand Hotel. Please accept our terms. v1.2.3</html>")]
    [InlineData(200, "")]
    [InlineData(503, """{"title":"down"}""")]
    [InlineData(0, "")]
    public async Task Without_a_proper_answer_the_player_is_local_and_no_file_is_left(int status, string body)
    {
        _answer = _ => status == 0 ? null : LoopbackServer.Answer(status, "text/html", body);
        _facade = Restart(patience: .5);
        var first = await Who();

        Assert.EndsWith("-local", first.UserId);
        Assert.Equal(first.UserId, (await Who()).UserId);
        Assert.Null(first.IdToken);
        Assert.Empty(Directory.GetFiles(_folder, "*.idt"));
        Assert.NotEqual("in", await Login(AccessOrigin.Facebook));
    }

    [Fact]
    public async Task Stray_and_damaged_token_files_are_passed_over()
    {
        File.WriteAllText(Path.Combine(_folder, "x.idt"), "what");
        File.WriteAllText(Path.Combine(_folder, "Google.idt"), "");
        File.WriteAllText(Path.Combine(_folder, "APPLEID.idt"), Tokens.For(Ann, "AppleId"));

        Assert.Equal([AccessOrigin.AppleId], (await Who()).ExistingOrigins);
        Assert.Empty(_asked);
    }

    [Fact]
    public async Task Another_origin_is_assigned_to_the_primary_user()
    {
        await Login(AccessOrigin.AppleId);
        await Login(AccessOrigin.Facebook);
        var info = await Who();
        await _facade.AssignAccount(AccessOrigin.Facebook).HandleResultAsync(Callbacks.Ignore, Callbacks.Ignore, Callbacks.Throw);
        await _facade.AssignAccount(AccessOrigin.AppleId).HandleResultAsync(Callbacks.Ignore, Callbacks.Ignore, Callbacks.Throw);
        _answer = _ => LoopbackServer.Answer(409, "application/json", """{"clrType":"AccountAlreadyAssignedException","accessOrigin":"AppleId"}""");
        var refused = await Assert.ThrowsAsync<AccountAlreadyAssignedException>(() =>
            _facade.AssignAccount(AccessOrigin.AppleId).HandleResultAsync(Callbacks.Ignore, Callbacks.Ignore, Callbacks.Throw));

        Assert.Equal("AppleId", refused.AccessOrigin);
        Assert.Equal($"/api/v1/Identity/AssignAccount/AppleId?idToken={info.IdToken}&accessToken={info.IdTokens[AccessOrigin.AppleId]}&force=True", _server.Requests[^1].Target);
        Assert.Equal(2, _asked.Count(path => path.StartsWith("Assign")));
    }

    GamingServicesV1 Restart(double patience = 20)
    {
        var facade = new GamingServicesV1();
        facade.Configure(c => c.WithAppDataPath(_folder).WithServerUrl(_server.Address).WithInitialLoginRequestTimeout(TimeSpan.FromSeconds(patience)), _ => Assert.Fail("valid"));
        return facade;
    }

    async Task<UserInfo> Who()
    {
        UserInfo? info = null;
        await _facade.GetUserInfo().HandleResultAsync(async who => info = who, Callbacks.Throw);
        return info!;
    }

    async Task<string> Login(AccessOrigin origin)
    {
        var outcome = "";
        Task Say(string said) { outcome = said; return Task.CompletedTask; }
        await _facade.Login(origin, "a+b&c#d").HandleResultAsync(() => Say("in"), () => Say("log out first"), ex => Say(ex.Message));
        return outcome;
    }
}
