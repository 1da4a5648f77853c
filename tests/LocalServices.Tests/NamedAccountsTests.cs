using Engine;
using LocalServices.Accounts;

public sealed class NamedAccountsTests : IDisposable
{
    readonly HeadlessHost _game = new(() => new SceneObject());
    readonly NamedAccounts _accounts = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(" Ann ", true, "Ann")]
    [InlineData("Ann", false, null)]
    public async Task Whoever_gives_a_name_is_that_person(string typed, bool isEntered, string? expected)
    {
        var login = _accounts.LogIn();
        _game.Run(.1f);
        _game.Type(ConsoleKey.Enter);
        Assert.False(login.IsCompleted);
        _game.Type(typed);
        if (isEntered) _game.Type(ConsoleKey.Enter); else _game.Tap(Scene.All<Button>()[0]);
        _game.WaitFor(() => login.IsCompleted);
        var result = await login;

        Assert.Equal((expected, expected == null, expected != null), (result.Token, result.IsCancelled, _accounts.IsLoggedIn));
        _game.Run();
        Assert.Empty(Scene.All<NameQuestion>());
        Assert.Empty(_game.Errors);
    }
}
