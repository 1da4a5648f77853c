namespace Qel.Vo;

public sealed partial class AudioSoundModule : Component
{
    /// <summary>Single: not again while the same sound plays.</summary>
    public Playing? PlayEffect(GlobalEnums.OneShotSoundType sound, bool single) => default;
}
