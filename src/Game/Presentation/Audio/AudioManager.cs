namespace Qel.Vo;

/// <summary>All that is heard. It stays while places change.</summary>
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
