namespace Qel.Vo;

/// <summary>Whether the player has accepted the terms that hold now.</summary>
public static class PrivacyPolicy
{
    const string Accepted = "privacy_terms_version";
    const int TermsVersion = 2;

    static int LastAccepted => int.TryParse(Preferences.Get(Accepted), CultureInfo.InvariantCulture, out var version) ? version : 0;

    public static void Initialize(Action initializationCallback)
    {
        ArgumentNullException.ThrowIfNull(initializationCallback);
        initializationCallback();
    }

    public static bool IsConfirmed() => LastAccepted > 0;

    public static bool IsNeedToShowGDPR() => false;

    /// <summary>Nothing leaves this machine, so there is nothing to choose.</summary>
    public static bool NeedToShowPrivacySettingsButton() => false;

    public static void ShowPrivacySettings() { }

    public static bool IsTermsVersionUpdated() => IsConfirmed() && LastAccepted != TermsVersion;

    public static void Confirm() => Preferences.Set(Accepted, TermsVersion.ToString(CultureInfo.InvariantCulture));
}
