using static Qel.Vo.GlobalEnums.OneShotSoundType;

namespace Qel.Vo;

/// <summary>Short sounds.</summary>
public sealed class AudioSoundModule : BaseAudioModule
{
    static readonly HashSet<GlobalEnums.OneShotSoundType> _fanfares = [LevelUp, quest_complete, challenge_complete, LevelWin, ChallengeWin, MadagascarWin, AtlantisWin];

    public override void Configurate() => ToggleEnable(PlayerProfile.Instance.SettingsModel.SoundOn);

    /// <summary>What is on its way is silent too, and heard again when it is still on its way.</summary>
    public override void ToggleEnable(bool isOn)
    {
        base.ToggleEnable(isOn);
        Sound.EffectVolume = isOn ? 1 : 0;
    }

    /// <summary>Single: not again while the same sound plays.</summary>
    public Playing? PlayEffect(GlobalEnums.OneShotSoundType sound, bool single)
    {
        var playing = PlayEffect(SFXStorage.GetSound(sound), single);
        if (playing != null && _fanfares.Contains(sound)) AudioManager.Instance?.AudioMusicModule.GiveWayTo(playing);
        return playing;
    }

    /// <summary>What goes on in the camp by itself. Nobody hears it through the fair, which covers it.</summary>
    public Playing? PlayCampEffect(GlobalEnums.OneShotSoundType sound, bool single) =>
        UIManager.Instance.IsWindowShown<MinigamesWindow>() ? null : PlayEffect(sound, single);

    public Playing? PlayEffect(GlobalEnums.LongSoundType sound, bool single) => PlayEffect(SFXStorage.GetSound(sound), single);

    public Playing? PlayEffect(AudioFXItem? item, bool single) =>
        item == null || !IsOn || (single && item.Clip.IsPlaying) ? null : item.Clip.Play(item.Volume, item.Pitch);
}
