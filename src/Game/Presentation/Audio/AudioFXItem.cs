namespace Qel.Vo;

/// <summary>A sound with its volume and pitch.</summary>
public sealed class AudioFXItem
{
    public Sound Clip;
    public float Volume = .8f;
    public float Pitch = 1;
}
