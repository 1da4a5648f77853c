namespace Qel.Vo;

/// <summary>Lets a short sound be heard wherever the game is.</summary>
static class OneShotSounds
{
    internal static Playing? Play(this GlobalEnums.OneShotSoundType sound) => AudioManager.Instance?.AudioSoundModule.PlayEffect(sound, single: false);

    /// <summary>Not again while it plays.</summary>
    internal static Playing? PlayOnce(this GlobalEnums.OneShotSoundType sound) => AudioManager.Instance?.AudioSoundModule.PlayEffect(sound, single: true);
}
