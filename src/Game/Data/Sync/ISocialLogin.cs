namespace Qel.Vo;

/// <summary>An outside service at which a player has an account.</summary>
public interface ISocialLogin
{
    /// <summary>Those that are there; without one the player cannot sign in that way.</summary>
    static Dictionary<RemoteSaveManager.SaveOrigin, ISocialLogin> Services { get; } = [];

    bool IsLoggedIn { get; }

    Task<SocialLoginResult> LogIn(params string[] permissions);

    void LogOut();
}

/// <summary>A token, or an error, or neither when the player thought better of it. Never logged.</summary>
public sealed class SocialLoginResult(string? token, string? error = null)
{
    public string? Token { get; } = token;
    public string? Error { get; } = error;
    public bool IsCancelled => Token == null && string.IsNullOrEmpty(Error);
}
