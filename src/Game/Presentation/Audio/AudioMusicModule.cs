using static Qel.Vo.GlobalEnums.LongSoundType;

namespace Qel.Vo;

/// <summary>Plays music, and ambient sounds between the pieces.</summary>
public sealed class AudioMusicModule : BaseAudioModule, IFrame
{
    public const float FadeTime = 2;

    // In the last seconds of a piece only its last notes fade away, so the next sound may begin.
    const float LastBar = 3;

    // During a fanfare the music is 8 dB softer, since their long notes may clash.
    const float AsideVolume = .4f, StepAsideSeconds = .15f, ComeBackSeconds = 1.5f;

    static readonly SoundsPoolMaster[] _soundPools =
    [
        new(MusicPoolType.MainMenu, Menu_AmbientLoading, Menu_AmbientChanging, Menu_Background_1, Menu_Background_2, Menu_Background_3),
        new(MusicPoolType.CommonLevel, Gameplay_AmbientLoading, Gameplay_AmbientChanging, Background_1, Background_2, Background_3, Background_4, Background_5, Background_6)
        {
            WinterPieces = [WinterBackground_2, WinterBackground_3, WinterBackground_4],
        },
        new(MusicPoolType.MadagascarLevel, MAD_AmbientLoading, MAD_AmbientChanging, MAD_Background_1, MAD_Background_2, MAD_Background_3),
        new(MusicPoolType.AtlantisLevel, ATL_AmbientLoading, ATL_Ambient_Changing, ATL_Background_1, ATL_Background_2, ATL_Background_3),
    ];

    SoundsPoolMaster? _currentPool;
    Routine? _routine;
    AudioFXItem? _track;
    Playing? _music, _ambient, _fanfare;
    float _share = 1;

    public enum MusicPoolType
    {
        None = 0,
        MainMenu = 1,
        CommonLevel = 2,
        MadagascarLevel = 3,
        AtlantisLevel = 4,
    }

    public MusicPoolType CurrentPoolType => _currentPool?.MusicPoolType ?? MusicPoolType.None;

    static bool IsWinter => GameLevelManager.CurLevelInstance != null && GameLevelManager.ShownBiome == Biome.Winter;

    static bool IsNight => GameTimeSimulation.Instance is { } time && time.DaylightStorage.NightEffectsCurve.At(time.CurrentGameTime.Progress) > .5f;

    public static MusicPoolType GetMusicType(IngameActivityType activity) => activity switch
    {
        IngameActivityType.Madagascar => MusicPoolType.MadagascarLevel,
        IngameActivityType.Atlantis => MusicPoolType.AtlantisLevel,
        _ => MusicPoolType.CommonLevel,
    };

    /// <summary>Plays the music of the current place.</summary>
    public static void PlayMusic() => AudioManager.Instance?.AudioMusicModule.PlayMusic(GetMusicType(GameLevelManager.GetInGameActivity()));

    public override void Configurate() => ToggleEnable(PlayerProfile.Instance.SettingsModel.MusicOn);

    /// <summary>Switches the music on or off. A piece starts from its beginning when it is switched on again.</summary>
    public override void ToggleEnable(bool isOn)
    {
        base.ToggleEnable(isOn);
        Sound.MusicVolume = isOn ? _share : 0;
        if (!isOn || _music is not { IsOver: false }) return;
        _music.Stop();
        PlayTrack();
    }

    /// <summary>Makes the music softer until the fanfare is over.</summary>
    internal void GiveWayTo(Playing fanfare) => _fanfare = fanfare;

    void IFrame.OnFrame()
    {
        var isAside = _fanfare is { IsOver: false };
        _share = isAside ? Math.Max(AsideVolume, _share - Clock.RealDelta / StepAsideSeconds) : Math.Min(1, _share + Clock.RealDelta / ComeBackSeconds);
        if (IsOn) Sound.MusicVolume = _share;
    }

    /// <summary>Plays the ambient sound for the way to a place.</summary>
    public void PlayLoadingAmbient(IngameActivityType activity) => PlayLoadingAmbient(GetMusicType(activity));

    public void PlayLoadingAmbient(MusicPoolType pool)
    {
        _routine?.Stop();
        _currentPool = null;
        if (MasterOf(pool) is { } master) PlayAmbient(master.LoadingSoundType);
    }

    /// <summary>Starts the music of a type of place, unless it is already playing.</summary>
    public void PlayMusic(MusicPoolType pool)
    {
        if (pool == CurrentPoolType || MasterOf(pool) is not { } master) return;
        _currentPool = master;
        _routine?.Stop();
        _routine = Run(Play(master, isChange: false));
    }

    public void PlayNextMusic()
    {
        if (_currentPool is not { } master) return;
        _routine?.Stop();
        _routine = Run(Play(master, isChange: true));
    }

    static SoundsPoolMaster? MasterOf(MusicPoolType pool) => Array.Find(_soundPools, master => master.MusicPoolType == pool);

    // Between two pieces, the camp and the levels have sounds of nature, and an owl at night.
    static GlobalEnums.LongSoundType SoundBetween(SoundsPoolMaster master) =>
        master.MusicPoolType != MusicPoolType.CommonLevel || GameLevelManager.CurLevelInstance == null ? master.ChangingSoundType
        : IsNight ? Owl
        : GameLevelManager.IsCamp() ? Base_Camp_Ambient
        : GameLevelManager.CurBiome switch
        {
            Biome.Spring => Tweet,
            Biome.Summer => Crickets,
            Biome.Autumn => Woodpecker,
            Biome.Winter => Wind,
            _ => master.ChangingSoundType,
        };

    IEnumerator<Wait> Play(SoundsPoolMaster master, bool isChange)
    {
        for (; ; isChange = true)
        {
            if (isChange && PlayAmbient(SoundBetween(master)) is { } sound) yield return Wait.RealSeconds(sound.Clip.Length - FadeTime);
            _ambient?.FadeTo(0, FadeTime);
            _music?.FadeTo(0, FadeTime);
            _track = SFXStorage.GetSound(master.NextPiece(IsWinter));
            PlayTrack();
            if (_music == null) yield break;
            yield return Wait.Until(() => _music.SecondsLeft < LastBar);
        }
    }

    void PlayTrack()
    {
        _music = _track?.Clip.Play(0, _track.Pitch);
        _music?.FadeTo(_track!.Volume, FadeTime);
    }

    AudioFXItem? PlayAmbient(GlobalEnums.LongSoundType type)
    {
        _music?.FadeTo(0, FadeTime);
        _ambient?.FadeTo(0, FadeTime);
        var sound = SFXStorage.GetSound(type);
        _ambient = sound?.Clip.Play(0, sound.Pitch, loop: true);
        _ambient?.FadeTo(sound!.Volume, FadeTime);
        return sound;
    }
}
