using LocalServices.Windows;
using Qel.Vo;

namespace LocalServices.Accounts;

/// <summary>Stands in for an outside service with accounts: whoever gives a name is that person. The answers of the online services know him by it.</summary>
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
