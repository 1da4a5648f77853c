namespace Qel.Vo;

public sealed class SwitchSound() : SwitchBase(OffAndOn(Art.icon_sound))
{
    protected override int Read() => PlayerProfile.Instance.SettingsModel.SoundOn ? 1 : 0;

    protected override void OnValueChanged()
    {
        PlayerProfile.Instance.SettingsModel.SoundOn = Value != 0;
        AudioManager.Instance?.AudioSoundModule.Configurate();
        Log.Info($"Sound {(Value == 0 ? "off" : "on")}");
    }
}
