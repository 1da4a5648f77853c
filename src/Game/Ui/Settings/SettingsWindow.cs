namespace Qel.Vo;

/// <summary>The settings. The game is paused while they are open.</summary>
[Window("Ui/SettingsWindow", WindowType.Popup, 0)]
public sealed partial class SettingsWindow : Window
{
    [Inject] internal SaveListenerBase _saveListener = null!;

    static SettingsModel Settings => PlayerProfile.Instance.SettingsModel;

    public override void UpdateWindow()
    {
        _userIdLabel.Content = $"{Localization.Translate("[id]")} {RemoteSaveManager.Instance?.ShortUserId}";
        _languageButtonText.Content = LocalizationManager.GetLanguageInfo(LocalizationManager.CurrentLanguage)?.LanguageName ?? "";
        _californianPrivacyButton.Object.Active = PrivacyPolicy.NeedToShowPrivacySettingsButton();
        LoadSettings();
        // Signing in is not possible while the place changes.
        _androidSpecific.Object.Active = !_saveListener.IsDisabled;
        _androidSpecific.UpdateLabel();
        if (!Settings.ShowBatterySaveModePopup) return;
        Settings.ShowBatterySaveModePopup = false;
        UIManager.Instance.Show<BatterySavePopup>();
    }

    public void LoadSettings()
    {
        foreach (var control in (UISwitch[])[_musicSwitch, _soundSwitch, _merge5, _mergeChain, _mergeChainCamp, _dropOnMerge, _batterySaveModeSwitch]) control.LoadState();
        _merge5.IsAvailable = _dropOnMerge.IsAvailable = SettingsModel.CanChooseMerges;
        _sound.SpritesUpdate();
        _music.SpritesUpdate();
    }

    protected override void OnCreated()
    {
        _soundSwitch.Init(isOn =>
        {
            Settings.SoundOn = isOn;
            AudioManager.Instance?.AudioSoundModule.Configurate();
            _sound.SpritesUpdate();
        }, () => Settings.SoundOn);
        _musicSwitch.Init(isOn =>
        {
            Settings.MusicOn = isOn;
            AudioManager.Instance?.AudioMusicModule.Configurate();
            _music.SpritesUpdate();
        }, () => Settings.MusicOn);
        _merge5.Init(isOn => Settings.IsMergeStartingFrom5 = isOn, () => Settings.IsMergeStartingFrom5);
        _mergeChain.Init(isOn => Settings.IsChainMergeAwailable = isOn, () => Settings.IsChainMergeAwailable);
        _mergeChainCamp.Init(isOn => Settings.IsChainMergeAwailableCamp = isOn, () => Settings.IsChainMergeAwailableCamp);
        _dropOnMerge.Init(isOn => Settings.IsOverlapMerge = isOn, () => Settings.IsOverlapMerge);
        _batterySaveModeSwitch.Init(SaveBattery, () => Settings.IsBatterySaveMode);

        _languageButton.Click += () => UIManager.Instance.Show<LanguageWindow>();
        _supportButton.Click += UserReportingController.OpenSupportWindow;
        _californianPrivacyButton.Click += () => PrivacyPolicy.ShowPrivacySettings().Forget();
        _privacyButton.Click += () => LinksOpener.Open(ApplicationWrapper.PrivacyPolicyLink);
        _termsOfUseButton.Click += () => LinksOpener.Open(ApplicationWrapper.TermsOfUseLink);
        _idLabelButton.Click += () =>
        {
            InfoWidget.Tell("[info_copy_in_buffer]");
            App.Copy(UserId);
        };
        _versionLabel.Content = ApplicationWrapper.GetFullVersionString();
    }

    protected internal override Standstill Stops => Standstill.Gameplay | Standstill.Time;

    protected override void OnDisabled() => new AnalyticSettingsCloseEvent().Invoke();

    static string UserId => RemoteSaveManager.Instance?.UserId ?? "";

    static void SaveBattery(bool isOn)
    {
        Screen.FrameRate = isOn ? BatterySaveModeManager.TargetFPSLow : BatterySaveModeManager.TargetFPSHigh;
        // Drops an earlier proposal to change the mode, which would undo this choice at the next start.
        (Settings.IsBatterySaveMode, Settings.TurnBatterySaveMode) = (isOn, false);
        if (BatterySaveModeManager.Instance is { } probe) probe.IsFpsCheckEnabled = !isOn;
    }
}
