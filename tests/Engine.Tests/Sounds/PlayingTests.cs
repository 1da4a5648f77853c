namespace Engine.Tests.Sounds;

public sealed class PlayingTests
{
    [Fact]
    public void A_silent_machine_keeps_the_time_of_what_plays()
    {
        using var game = new HeadlessHost(() => new SceneObject());
        var sound = new Sound("MergeObjects");
        var (once, fast, loop) = (sound.Play(), sound.Play(pitch: 2), sound.Play(loop: true));

        game.Run(sound.Length * .6f);
        Assert.True(fast.IsOver && !once.IsOver);
        game.Pause(true);
        game.Run(sound.Length);
        Assert.False(once.IsOver);
        game.Pause(false);
        game.Run(sound.Length * .5f);
        Assert.True(once.IsOver && !loop.IsOver && sound.IsPlaying);

        loop.FadeTo(0, .5f);
        game.Run(.25f);
        Assert.InRange(loop.Volume, .4f, .6f);
        game.Run(.3f);
        Assert.True(loop.IsOver && !sound.IsPlaying);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_missing_sound_is_named_once_and_is_over_at_once()
    {
        using var game = new HeadlessHost(() => new SceneObject());
        var playing = new Sound("no such sound").Play();
        _ = new Sound("no such sound").Length;
        game.Run();
        Assert.True(playing.IsOver);
        Assert.Equal(["There is no sound no such sound."], game.Errors);
    }

    [Fact]
    public void The_mixer_repeats_loops_without_a_seam_and_stops_without_a_click()
    {
        var wave = new short[2 * 1000];
        for (var i = 0; i < wave.Length; i++) wave[i] = (short)(8000 * Math.Sin(i / 2 * Math.Tau / 100));
        var (mixer, voice) = (new Mixer(), new Voice(new(wave), loops: true) { Volume = 1 });
        mixer.Add(voice);
        var heard = new List<float>();
        var buffer = new float[2 * 441];
        for (var i = 0; i < 8; i++)
        {
            if (i == 6) voice.Stop();
            mixer.Mix(buffer);
            heard.AddRange(buffer);
        }

        var steps = heard.Where((_, i) => i % 2 == 0).ToArray();
        Assert.True(steps.Zip(steps[1..], (a, b) => Math.Abs(a - b)).Max() < .02f);
        Assert.True(steps[..2600].Max() > .2f && steps[^441..].All(sample => sample == 0) && voice.IsDone);
    }

    [Fact]
    public async Task Music_is_freed_only_after_the_mixer_has_faded_it_out()
    {
        var folder = Directory.CreateTempSubdirectory();
        var file = Path.Combine(folder.FullName, "music.txt");
        File.WriteAllText(file, "instrument bell partials 1:0:1\nsound song loop\n  bell C5 E5\n");
        var recordings = new Recordings(new(file));
        folder.Delete(true);
        var song = recordings.Book.Find("song")!;
        var recording = await recordings.Find(song);
        var (mixer, voice) = (new Mixer(), new Voice(recording, loops: true) { Volume = 1 });
        mixer.Add(voice);
        mixer.Mix(new float[512]);
        voice.Stop();

        recordings.Free([]);
        Assert.Same(recording, await recordings.Find(song));
        mixer.Mix(new float[512]);
        recordings.Free([]);
        Assert.NotSame(recording, await recordings.Find(song));
    }

    [Fact]
    public void Many_loud_sounds_together_do_not_clip()
    {
        var wave = new short[2 * 44100];
        for (var i = 0; i < wave.Length; i++) wave[i] = (short)(29000 * Math.Sin(i / 2 * .05));
        var mixer = new Mixer();
        for (var i = 0; i < 12; i++) mixer.Add(new Voice(new(wave), loops: false) { Volume = 1 });
        var buffer = new float[2 * 512];
        for (var i = 0; i < 40; i++)
        {
            mixer.Mix(buffer);
            Assert.InRange(buffer.Max(), .5f, 1);
        }
    }
}
