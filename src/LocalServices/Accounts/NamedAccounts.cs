using LocalServices.Windows;
using Qel.Vo;

namespace LocalServices.Accounts;

/// <summary>Replaces a social network's login: the name that the player gives is the account.</summary>
public sealed class NamedAccounts : ISocialLogin
{
    public bool IsLoggedIn { get; private set; }

    public async Task<SocialLoginResult> LogIn(params string[] permissions)
    {
        var name = await ServiceWindow.Ask<string>(answer => new NameQuestion(answer));
        IsLoggedIn = name != null;
        return new(name);
    }

    public void LogOut() => IsLoggedIn = false;
}
