namespace Qel.Vo;

/// <summary>Plays all sounds and music. Stays alive while places change.</summary>
public sealed class AudioManager : SceneLookupSingleton<AudioManager>
{
    public AudioSoundModule AudioSoundModule { get; } = new();
    public AudioMusicModule AudioMusicModule { get; } = new();

    public void Configurate()
    {
        AudioSoundModule.Configurate();
        AudioMusicModule.Configurate();
    }

    protected override void OnCreated()
    {
        if (PersistentObjectRegistry.AddSingle(Object)) Object.Attach(AudioSoundModule, AudioMusicModule);
    }
}
