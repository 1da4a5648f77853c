namespace Qel.Vo;

/// <summary>Plays short sounds directly by their enum value.</summary>
static class OneShotSounds
{
    internal static Playing? Play(this GlobalEnums.OneShotSoundType sound) => AudioManager.Instance?.AudioSoundModule.PlayEffect(sound, single: false);

    /// <summary>Plays the sound, unless it is still playing.</summary>
    internal static Playing? PlayOnce(this GlobalEnums.OneShotSoundType sound) => AudioManager.Instance?.AudioSoundModule.PlayEffect(sound, single: true);
}
