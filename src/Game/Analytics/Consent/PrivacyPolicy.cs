using System.Text.Json.Nodes;
using KRV.Core;

namespace KRV;

/// <summary>Knows whether the player has accepted the current terms, and reports this to the consent service.</summary>
public sealed partial class PrivacyPolicy : Component
{
    /// <summary>The version of the terms. Increase it with new terms, so that all players are asked again.</summary>
    public const int CurrentTerms = 2;

    const string ApiMetricsVersion = "1.0.0", Session = "session";
    const long NewSessionDelay = 900_000;
    const float ShortTimeout = 10, LongTimeout = 60;

    readonly PrivacyPolicyData _data = PrivacyPolicyData.Load();
    readonly GameInfo _gameInfo;
    readonly Action _initializationCallback;
    bool _isConfirmSent, _isCMPRequested;

    PrivacyPolicy(GameInfo gameInfo, Action initializationCallback) => (_gameInfo, _initializationCallback) = (gameInfo, initializationCallback);

    /// <summary>True when the player has accepted the terms and not objected to being counted.</summary>
    public static bool IsCountingAllowed => Instance?._data is { IsConfirmed: true, IsOptOut: false };

    static PrivacyPolicy? Instance { get => field.IsAlive() ? field : null; set; }

    // True when something is to be sent to the consent service.
    bool HasNews => !_data.IsInstallSent || _data.IsConfirmed && (!_isConfirmSent || _data.Events.Count > 0);

    /// <summary>Calls back once, when it is known whether the player has to be asked.</summary>
    public static void Initialize(GameInfo gameInfo, Action initializationCallback)
    {
        ArgumentNullException.ThrowIfNull(initializationCallback);
        if (Instance == null) OpenScene.Place(Instance = new(gameInfo, initializationCallback) { Object = { Name = "[KRV PRIVACY POLICY]", Survives = true } });
        else initializationCallback();
    }

    public static bool IsInitialized() => Instance != null;

    public static bool IsNeedToShowGDPR() => Instance?._data is { IsConfirmed: false, IsGDPR: true };

    public static bool IsConfirmed() => Instance?._data.IsConfirmed ?? false;

    public static bool IsTermsVersionUpdated() => Instance?._data.IsTermsVersionUpdated ?? false;

    public static bool IsOptOut() => Instance?._data.IsOptOut ?? false;

    public static bool NeedToShowPrivacySettingsButton() => Instance?._data.ShowPrivacySettingsButton ?? false;

    public static void Confirm() => Instance?._data.Accept();

    /// <summary>Opens the page with the privacy settings, and then loads the player's choices from the service.</summary>
    public static async Task ShowPrivacySettings()
    {
        if (Instance is not { } kit) return;
        // Stops counting until the service has told the new choices.
        kit._data.IsOptOut = true;
        await NativeUtilities.ShowInternalBrowser(new($"{kit._gameInfo.PolicyUrl}?user_id={kit._data.Uuid}&package_name={ApplicationWrapper.PackageName}{(kit._gameInfo.isDebug ? "&test=1" : "")}"));
        if (!await kit.AskStatus()) kit.AskAgain().Forget();
    }

    public static async Task<CMP_Status> RequestCMPStatus()
    {
        if (Instance is not { _isCMPRequested: false, _data.IsConfirmed: true } kit) return new() { error = true };
        await kit.AskStatus();
        return kit.GetCmpStatus();
    }

    protected override void OnCreated()
    {
        App.Paused += OnPaused;
        TryToSendSession();
        Begin().Forget();
    }

    protected override void OnDestroyed() => App.Paused -= OnPaused;

    async Task Begin()
    {
        // The terms depend on the player's country. Without an answer, uses the strictest ones.
        if (!_data.IsConfirmed && !_data.IsInstallSent && !await SendInstall()) _data.IsGDPR = true;
        _initializationCallback();
        while (this.IsAlive())
        {
            await Wait.Until(() => HasNews);
            if (!await (!_data.IsInstallSent ? SendInstall() : !_isConfirmSent ? SendConfirm() : SendSession()))
                await Wait.RealSeconds(_data.IsInstallSent ? LongTimeout : ShortTimeout);
        }
    }

    async Task<bool> SendInstall()
    {
        if (await Post("install") is not { } answer) return false;
        _data.IsInstallSent = true;
        if (answer.Number("success") != 1 || answer.Number("gdpr") is not { } gdpr) return false;
        _data.SetTermsVersion(answer.Number("terms_version"));
        (_data.IsGDPR, _data.Country) = (gdpr == 1, $"{answer["country"]}");
        _data.Save();
        return true;
    }

    async Task<bool> SendConfirm()
    {
        (_data.AdvertisingId, _data.IsLimitAdTrackingEnabled) = NativeUtilities.RequestUserAdId();
        var answer = await Post("confirm", [.. Device(), ("gdpr", _data.IsGDPR), ("time", 0), ("source", 0), ("consent_ver", _data.TermsVersion)]);
        _isConfirmSent = answer?.Number("success") == 1;
        if (_isConfirmSent) _data.Save();
        return _isConfirmSent;
    }

    async Task<bool> SendSession()
    {
        if (await Post(Session, Device()) is not { } answer) return false;
        _data.SetTermsVersion(answer.Number("terms_version"));
        if (answer.Number("success") != 1) return false;
        _data.IsOptOut |= answer.Number("tracking_optout") == 1;
        _data.ShowPrivacySettingsButton = answer.Number("privacy_settings") == 1;
        _data.Events.RemoveAt(0);
        _data.Save();
        return true;
    }

    async Task AskAgain()
    {
        do await Wait.RealSeconds(ShortTimeout);
        while (this.IsAlive() && !await AskStatus());
    }

    async Task<bool> AskStatus()
    {
        _isCMPRequested = true;
        var answer = await Post("cmp-status", [.. Device(), ("source", 0), ("consent_ver", _data.TermsVersion)]);
        _isCMPRequested = false;
        if (answer == null) return false;
        if (answer.Number("gdrp_apply") is { } gdpr) _data.CmpGdprApply = gdpr == 1;
        if (answer.Number("gdrp_should_consent") is { } isMissing) _data.CmpGdprConsented = isMissing == 0;
        if (answer.Number("ccpa_apply") is { } ccpa) _data.CmpCppaApply = ccpa == 1;
        if (answer.Number("ccpa_optout") is { } isOut) _data.IsOptOut = isOut == 1;
        _data.SetTermsVersion(answer.Number("current_consent_ver"));
        _data.Save();
        return true;
    }

    // Without any answer from the service the choices are unknown, which must not count as consent.
    CMP_Status GetCmpStatus() => _data.CmpGdprConsented is not { } isConsented ? new() { error = true } : new()
    {
        gdpr_apply = _data.CmpGdprApply, gdpr_concented = isConsented, gdpr_should_concent = _data.IsTermsVersionUpdated,
        current_concent_version = _data.TermsVersion, cppa_apply = _data.CmpCppaApply, cppa_optout = _data.IsOptOut,
    };

    Task<JsonObject?> Post(string path, params (string, object?)[] more) => WebSender.SendPost(new(_gameInfo.ServerUrl, path),
    [
        ("app_version", ApplicationWrapper.VersionString), ("package_name", ApplicationWrapper.PackageName), ("os_name", "android"), ("os_version", "Android15"),
        ("api_metrics_version", ApiMetricsVersion), ("user_id", _data.Uuid), ("limit_tracking", _data.IsOptOut), .. more,
    ]);

    (string, object?)[] Device() =>
    [
        ("advertising_id", _data.AdvertisingId), ("is_limit_ad_tracking_enabled", _data.IsLimitAdTrackingEnabled),
        ("alt_id", ApplicationWrapper.DeviceIdentifier), ("locale", NativeUtilities.getCurrentLocaleISOCode()),
    ];

    // Starts a new session after a break of 15 minutes.
    void TryToSendSession()
    {
        if (TimeController.TimestampMS - _data.LastSessionTimestamp < NewSessionDelay) return;
        _data.Events.Add(new(Session));
        _data.LastSessionTimestamp = TimeController.TimestampMS;
    }

    void OnPaused(bool isPaused)
    {
        if (!isPaused)
        {
            TryToSendSession();
            return;
        }
        _data.LastSessionTimestamp = TimeController.TimestampMS;
        _data.Save();
    }

    /// <summary>The addresses of the consent service and of the privacy settings.</summary>
    public sealed record GameInfo(Uri ServerUrl, Uri PolicyUrl, bool isDebug);
}
