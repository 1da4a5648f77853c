namespace Qel.Vo;

/// <summary>An external service with player accounts.</summary>
public interface ISocialLogin
{
    /// <summary>The available services. The player can sign in only with these.</summary>
    static Dictionary<RemoteSaveManager.SaveOrigin, ISocialLogin> Services { get; } = [];

    bool IsLoggedIn { get; }

    Task<SocialLoginResult> LogIn(params string[] permissions);

    void LogOut();
}

/// <summary>Holds a token or an error, or neither when the player cancelled. Do not log the token.</summary>
public sealed class SocialLoginResult(string? token, string? error = null)
{
    public string? Token { get; } = token;
    public string? Error { get; } = error;
    public bool IsCancelled => Token == null && string.IsNullOrEmpty(Error);
}
