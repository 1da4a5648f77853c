namespace Qel.Vo;

public sealed partial class AudioManager : SceneLookupSingleton<AudioManager>
{
    public AudioSoundModule AudioSoundModule { get; } = new();

    public void Configurate() { }
}
