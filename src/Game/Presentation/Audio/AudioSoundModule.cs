using static Qel.Vo.GlobalEnums.OneShotSoundType;

namespace Qel.Vo;

/// <summary>Plays short sounds.</summary>
public sealed class AudioSoundModule : BaseAudioModule
{
    static readonly HashSet<GlobalEnums.OneShotSoundType> _fanfares = [LevelUp, quest_complete, challenge_complete, LevelWin, ChallengeWin, MadagascarWin, AtlantisWin];

    public override void Configurate() => ToggleEnable(PlayerProfile.Instance.SettingsModel.SoundOn);

    /// <summary>Switches the sounds on or off. Sounds that are playing become silent but go on, so they can be heard again.</summary>
    public override void ToggleEnable(bool isOn)
    {
        base.ToggleEnable(isOn);
        Sound.EffectVolume = isOn ? 1 : 0;
    }

    /// <summary>Plays a sound. With single, nothing happens while the same sound is still playing.</summary>
    public Playing? PlayEffect(GlobalEnums.OneShotSoundType sound, bool single)
    {
        var playing = PlayEffect(SFXStorage.GetSound(sound), single);
        if (playing != null && _fanfares.Contains(sound)) AudioManager.Instance?.AudioMusicModule.GiveWayTo(playing);
        return playing;
    }

    /// <summary>Plays a sound of the camp, unless the player is at the minigames, also while another window covers them.</summary>
    public Playing? PlayCampEffect(GlobalEnums.OneShotSoundType sound, bool single) =>
        UIManager.Instance.IsWindowActive<MinigamesWindow>(checkPending: false) ? null : PlayEffect(sound, single);

    public Playing? PlayEffect(GlobalEnums.LongSoundType sound, bool single) => PlayEffect(SFXStorage.GetSound(sound), single);

    public Playing? PlayEffect(AudioFXItem? item, bool single) =>
        item == null || !IsOn || (single && item.Clip.IsPlaying) ? null : item.Clip.Play(item.Volume, item.Pitch);
}
