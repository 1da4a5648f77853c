namespace Qel.Vo;

/// <summary>A sound as the game plays it.</summary>
public sealed class AudioFXItem
{
    public Sound Clip;
    public float Volume = .8f;
    public float Pitch = 1;
}
