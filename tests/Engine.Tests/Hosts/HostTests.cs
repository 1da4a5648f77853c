/*
 * Starts and ends small games in a HeadlessHost and checks what must hold at their edges: closing,
 * pausing, timing out, claiming the folder and logging. Tests drive the frames with Run, RunUntil
 * or WaitFor, while pausing and disposing also run frames until a save handed to App.KeepOpen has
 * ended. App.Folder and the error stream are static, so the tests that change them put the old
 * value back.
 */
namespace Engine.Tests.Hosts;

public sealed class HostTests
{
    [Fact]
    public void Closing_waits_for_a_save_that_needs_workers_and_frames()
    {
        var lines = new List<string>();
        using (new HeadlessHost(() => new SceneObject()))
        {
            App.Paused += paused => lines.Add($"paused {paused}");
            App.Quitting += () => throw new InvalidOperationException("a listener that fails");
            // Save runs up to its first await while Quitting is still being raised, so "snapshot"
            // is listed at once. The listener before this one throws, so this one is reached only
            // if a failure does not end the round.
            App.Quitting += () => App.KeepOpen(Save());
        }
        Assert.Equal(["paused True", "snapshot", "written"], lines);

        async Task Save()
        {
            lines.Add("snapshot");
            await Task.Run(() => Thread.Sleep(50));
            await Wait.Frame;
            lines.Add("written");
        }
    }

    sealed class Clockwork : Component, IFrame
    {
        public int Frames;
        public void OnFrame() => Frames++;
    }

    [Fact]
    public void A_minimised_game_stands_still_when_its_save_is_done()
    {
        var clockwork = new Clockwork();
        using var game = new HeadlessHost(() => clockwork);
        var saved = false;
        App.Paused += paused =>
        {
            if (paused) App.KeepOpen(Save());
        };
        game.Run();

        game.Pause(true);
        // Save awaits a frame, so this holds only if Pause itself runs frames until the task has
        // ended.
        Assert.True(saved);
        var frames = clockwork.Frames;
        game.Run(1);
        Assert.Equal(frames, clockwork.Frames);

        game.Pause(false);
        game.Run();
        Assert.Equal(frames + 1, clockwork.Frames);

        async Task Save()
        {
            await Wait.Frame;
            saved = true;
        }
    }

    [Fact]
    public void A_timeout_names_the_condition_and_the_logged_errors()
    {
        using var game = new HeadlessHost(() => new SceneObject());
        var isReady = false;
        Log.Error("The tree has no fruit");
        var end = Assert.Throws<TimeoutException>(() => game.WaitFor(() => isReady, .1f));
        Assert.Contains("isReady", end.Message);
        Assert.Contains("The tree has no fruit", end.Message);
    }

    [Fact]
    public void A_task_that_ends_late_does_not_continue_in_the_next_game()
    {
        var (work, hasGoneOn) = (new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously), false);
        using (new HeadlessHost(() => new SceneObject())) GoOn().Forget();
        using var game = new HeadlessHost(() => new SceneObject());
        work.SetResult();
        // RunUntil has to return when its time is up, where WaitFor throws, since the next line
        // expects the condition to be still false.
        game.RunUntil(() => hasGoneOn, .5f);
        Assert.False(hasGoneOn);

        async Task GoOn()
        {
            await work.Task;
            hasGoneOn = true;
        }
    }

    [Fact]
    public void A_folder_belongs_to_one_game_at_a_time()
    {
        var folder = App.Folder;
        App.Folder = Directory.CreateTempSubdirectory().FullName;
        using (new HeadlessHost(() => new SceneObject()))
        {
            // While this stream holds game.lock the claim gives false. Once it is closed the next
            // claim succeeds and keeps the file open, so opening it for writing throws.
            using (new FileStream(Path.Combine(App.Folder, "game.lock"), FileMode.Create, FileAccess.Write, FileShare.None)) Assert.False(App.ClaimFolder());
            Assert.True(App.ClaimFolder());
            Assert.Throws<IOException>(() => File.OpenWrite(Path.Combine(App.Folder, "game.lock")));
        }
        using (File.OpenWrite(Path.Combine(App.Folder, "game.lock"))) { }
        Directory.Delete(App.Folder, true);
        // The lock belongs to nobody, but the folder cannot be written.
        Assert.ThrowsAny<IOException>(() => App.ClaimFolder());
        App.Folder = folder;
    }

    [Fact]
    public void The_game_goes_on_when_the_log_lies_on_a_full_disk()
    {
        var output = Console.Error;
        // The test passes if the exception from FullDisk does not get out of Log.Warning.
        Console.SetError(new FullDisk());
        try { Log.Warning("The game could not be saved."); }
        finally { Console.SetError(output); }
    }

    sealed class FullDisk : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException("No space left on device");
    }
}
