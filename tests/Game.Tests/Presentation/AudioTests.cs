using static Qel.Vo.AudioMusicModule;

namespace Game.Tests.Presentation;

/// <summary>Sounds and music without a sound card. Their time runs as it does with one.</summary>
public sealed class AudioTests : IDisposable
{
    readonly AudioManager _audio = new();
    readonly HeadlessHost _game;
    readonly List<string> _log = [];

    public AudioTests()
    {
        _game = new(() => _audio.Object);
        var before = Log.Handler;
        Log.Handler = (kind, text, exception) =>
        {
            _log.Add(text);
            before(kind, text, exception);
        };
        _game.Run();
    }

    public void Dispose()
    {
        _audio.AudioSoundModule.ToggleEnable(true);
        _audio.AudioMusicModule.ToggleEnable(true);
        _audio.Object.Destroy();
        _game.Dispose();
    }

    [Fact]
    public void Every_sound_has_its_description()
    {
        Assert.All(Enum.GetValues<GlobalEnums.OneShotSoundType>().Skip(1), sound => Assert.True(SFXStorage.GetSound(sound)!.Clip.Length > 0));
        Assert.All(Enum.GetValues<GlobalEnums.LongSoundType>().Skip(1), sound => Assert.True(SFXStorage.GetSound(sound)!.Clip.Length > FadeTime));
    }

    [Fact]
    public void Every_bird_has_a_voice()
    {
        Config.Tests.Tables.FillAll(Path.Combine(AppContext.BaseDirectory, "content", "Configs"));
        Assert.All(ActorConfigStorage.Instance.GetDynamicObjects().Where(row => row.Animal_points > 0), bird => Assert.True(BirdVoices.Of(bird.Type)?.Clip.Length > 0, $"{bird.Type}"));
    }

    [Fact]
    public void A_single_sound_waits_for_itself_and_none_comes_while_they_are_off()
    {
        var sounds = _audio.AudioSoundModule;
        var first = sounds.PlayEffect(GlobalEnums.OneShotSoundType.ChestOpen, single: true);
        Assert.Null(sounds.PlayEffect(GlobalEnums.OneShotSoundType.ChestOpen, single: true));
        Assert.NotNull(sounds.PlayEffect(GlobalEnums.OneShotSoundType.ChestOpen, single: false));
        Assert.NotNull(sounds.PlayEffect(GlobalEnums.OneShotSoundType.Hit, single: true));
        _game.WaitFor(() => first!.IsOver);
        sounds.ToggleEnable(false);
        Assert.Null(sounds.PlayEffect(GlobalEnums.OneShotSoundType.Hit, single: false));
        Assert.Null(sounds.PlayEffect(GlobalEnums.OneShotSoundType.None, single: false));
    }

    [Fact]
    public void Playlists_follow_each_other_until_the_player_leaves()
    {
        var music = _audio.AudioMusicModule;
        music.PlayMusic(MusicPoolType.CommonLevel);
        music.PlayMusic(MusicPoolType.CommonLevel);
        Assert.Single(Playlists());
        for (var i = 0; i < 90 && Playlists().Count() < 2; i++) _game.Run(10);
        Assert.Equal(2, Playlists().Count());
        Assert.Equal(MusicPoolType.CommonLevel, music.CurrentPoolType);

        music.PlayLoadingAmbient(IngameActivityType.Madagascar);
        Assert.Equal(MusicPoolType.None, music.CurrentPoolType);
        Assert.True(SFXStorage.GetSound(GlobalEnums.LongSoundType.MAD_AmbientLoading)!.Clip.IsPlaying);
        _game.Run(20);
        Assert.Equal(2, Playlists().Count());
        music.PlayMusic(MusicPoolType.MadagascarLevel);
        _game.Run(FadeTime + .1f);
        Assert.Equal("[Music] Music pool MadagascarLevel", Playlists().Last());
        Assert.False(SFXStorage.GetSound(GlobalEnums.LongSoundType.MAD_AmbientLoading)!.Clip.IsPlaying);

        IEnumerable<string> Playlists() => _log.Where(line => line.StartsWith("[Music]"));
    }

    [Fact]
    public void No_piece_follows_itself()
    {
        GlobalEnums.LongSoundType[] pieces = [GlobalEnums.LongSoundType.Background_1, GlobalEnums.LongSoundType.Background_2, GlobalEnums.LongSoundType.Background_3];
        var master = new SoundsPoolMaster(MusicPoolType.CommonLevel, default, default, pieces);
        var played = Enumerable.Range(0, 90).Select(_ => master.NextPiece(isWinter: false)).ToList();
        Assert.All(pieces, piece => Assert.Equal(30, played.Count(other => other == piece)));
        Assert.DoesNotContain(played.Zip(played.Skip(1)), pair => pair.First == pair.Second);
    }

    [Fact]
    public void Nature_comes_in_before_the_music_has_ended()
    {
        _audio.AudioMusicModule.PlayMusic(MusicPoolType.CommonLevel);
        _game.Run(1);
        var piece = Enum.GetValues<GlobalEnums.LongSoundType>().Skip(1).Select(sound => SFXStorage.GetSound(sound)!.Clip).Single(sound => sound.IsPlaying);
        var nature = SFXStorage.GetSound(GlobalEnums.LongSoundType.Gameplay_AmbientChanging)!.Clip;
        _game.Run(piece.Length - FadeTime - 3);
        Assert.False(nature.IsPlaying);
        _game.Run(2.5f);
        Assert.True(piece.IsPlaying && nature.IsPlaying);
    }

    [Fact]
    public void Music_steps_aside_for_a_fanfare()
    {
        var fanfare = _audio.AudioSoundModule.PlayEffect(GlobalEnums.OneShotSoundType.LevelUp, single: false)!;
        _game.Run(.5f);
        Assert.InRange(Sound.MusicVolume, .3f, .5f);
        _audio.AudioMusicModule.ToggleEnable(false);
        _game.WaitFor(() => fanfare.IsOver);
        Assert.Equal(0, Sound.MusicVolume);
        _audio.AudioMusicModule.ToggleEnable(true);
        _game.Run(2);
        Assert.Equal(1, Sound.MusicVolume);
    }

    [Fact]
    public void A_track_begins_anew_when_music_is_switched_on_and_plays_once()
    {
        var music = _audio.AudioMusicModule;
        music.PlayMusic(MusicPoolType.AtlantisLevel);
        _game.Run(5);
        music.ToggleEnable(false);
        _game.Run(5);
        music.ToggleEnable(true);
        _game.Run(1);
        Assert.Single(Enum.GetValues<GlobalEnums.LongSoundType>().Skip(1), sound => SFXStorage.GetSound(sound)!.Clip.IsPlaying);
        Assert.Empty(_game.Errors);
    }
}
