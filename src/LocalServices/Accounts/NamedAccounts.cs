using Engine;
using Qel.Vo;

namespace LocalServices.Accounts;

/// <summary>Stands in for an outside service with accounts: whoever gives a name is that person. The answers of the online services know him by it.</summary>
public sealed class NamedAccounts : ISocialLogin
{
    public bool IsLoggedIn { get; private set; }

    public async Task<SocialLoginResult> LogIn(params string[] permissions)
    {
        var answer = new TaskCompletionSource<string?>();
        var question = new NameQuestion(name => answer.TrySetResult(name));
        Scene.AllOpen[^1].Root.Add(question.Object);
        App.Quitting += Close;
        try
        {
            var name = await answer.Task;
            IsLoggedIn = name != null;
            return new(name);
        }
        finally
        {
            App.Quitting -= Close;
            question.Object.Destroy();
        }

        void Close() => answer.TrySetResult(null);
    }

    public void LogOut() => IsLoggedIn = false;
}
