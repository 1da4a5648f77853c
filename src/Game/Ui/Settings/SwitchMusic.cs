namespace Qel.Vo;

public sealed class SwitchMusic() : SwitchBase(OffAndOn(Art.icon_music))
{
    protected override int Read() => PlayerProfile.Instance.SettingsModel.MusicOn ? 1 : 0;

    protected override void OnValueChanged()
    {
        PlayerProfile.Instance.SettingsModel.MusicOn = Value != 0;
        AudioManager.Instance?.AudioMusicModule.Configurate();
        Log.Info($"Music {(Value == 0 ? "off" : "on")}");
    }
}
