namespace Qel.Vo;

partial class SettingsWindow
{
    internal readonly UISwitch _soundSwitch = new(), _musicSwitch = new(), _merge5 = new(), _mergeChain = new(), _mergeChainCamp = new(), _dropOnMerge = new(), _batterySaveModeSwitch = new();
    readonly SoundButton _sound = new(Art.icon_sound, 0xFFEFB0, () => Settings.SoundOn), _music = new(Art.icon_music, 0xE6DBFF, () => Settings.MusicOn);
    readonly Text _languageButtonText = Label("English"), _versionLabel = Note("v2.0.0"), _userIdLabel = Link("7F3K 2211");
    readonly ButtonWidget _termsOfUseButton = LinkButton("[win_settings_terms]"), _privacyButton = LinkButton("[win_settings_privacy]");
    readonly ButtonWidget _californianPrivacyButton = LinkButton("[win_settings_privacy_choices]"), _languageButton, _idLabelButton, _supportButton = Button("[win_settings_help]");
    readonly SettingsSocialButton _androidSpecific = new(RemoteSaveManager.SaveOrigin.Facebook, "[win_settings_sign_in]");

    public SettingsWindow() => Build(Popup("[win_settings_title]", 900, 534, [
        Row(14, [
            Loud(_sound, "[win_settings_sound]", _soundSwitch),
            Loud(_music, "[win_settings_music]", _musicSwitch),
            Framed(Art.ui_sheet, 30, [Column(0, [
                Choice("[win_settings_merge_five]", _merge5),
                Rule(), Choice("[win_settings_chain_levels]", _mergeChain),
                Rule(), Choice("[win_settings_chain_camp]", _mergeChainCamp),
                Rule(), Choice("[win_settings_merge_drop]", _dropOnMerge),
                Rule(), Choice("[win_settings_battery]", _batterySaveModeSwitch),
            ]).Fill(26, 6, 20, 6)]).Grow(),
        ]).Height(300),
        Even(14, [
            _languageButton = Button([Icon(Art.icon_globe, 36), _languageButtonText]),
            _supportButton,
            _androidSpecific,
        ]).Height(60),
        Row(24, [_termsOfUseButton, _privacyButton, _californianPrivacyButton, Layers([]).Grow(), _idLabelButton = Touch([_userIdLabel]), _versionLabel]).Height(26),
    ]));

    static SceneObject Loud(SoundButton picture, string name, UISwitch control) => Framed(Art.ui_slot, 24,
    [
        picture.At(Top, 0, 12).Size(164, 152),
        Heading(name).At(Top, 0, 176).Size(160, 32),
        control.At(Bottom, 0, 26),
    ]).Size(188, 300);

    static SceneObject Choice(string name, UISwitch control) => Row(8, [Line(name).Aligned(Left).Grow(), control]).Height(55);
}
