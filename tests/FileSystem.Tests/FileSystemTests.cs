using System.Text;
using Gaming.Facade;
using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;

public sealed class FileSystemTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    readonly GamingServicesV1 _facade = new();

    public FileSystemTests() => _facade.Configure(c => c.WithAppDataPath(_folder), _ => Assert.Fail("valid"));

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public async Task A_write_replaces_whole_files_and_notes_each_name_once()
    {
        File.WriteAllText(At("a.tmp"), "left over from a write that was cut off, and longer");
        foreach (var (path, text) in new[] { ("a", "one"), ("b", "two"), ("a", "three") }) await Write(path, text);

        Assert.Equal(["three", "two"], [await Read("a"), await Read("b")]);
        Assert.Equal("a\nb\n", File.ReadAllText(At("facade.index")).ReplaceLineEndings("\n"));
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(At("a")));
    }

    [Fact]
    public async Task A_writer_that_fails_half_way_leaves_the_old_content()
    {
        await Write("a", "old");
        await Assert.ThrowsAsync<IOException>(() => _facade.WriteFileByReplace("a", async stream =>
        {
            await stream.WriteAsync("ne"u8.ToArray());
            throw new IOException("disk full");
        }).HandleResultAsync(Callbacks.Ignore, Callbacks.Throw));

        Assert.Equal("old", await Read("a"));
    }

    [Fact]
    public async Task Overlapping_writes_lose_no_entry_and_a_write_inside_an_outcome_ends()
    {
        await Task.WhenAll(Enumerable.Range(0, 50).Select(i => Write($"{i}", $"{i}")));
        await _facade.WriteFileByReplace("outer", _ => Task.CompletedTask)
            .HandleResultAsync(() => Write("inner", "x"), Callbacks.Throw).WaitAsync(TimeSpan.FromSeconds(30));

        Assert.Equal(52, File.ReadAllLines(At("facade.index")).Distinct().Count());
    }

    [Fact]
    public async Task The_replaced_content_is_kept_under_the_name_asked_for()
    {
        await Write("save", "first", keep: "save.last");
        Assert.Null(await Read("save.last"));
        await Write("save", "second", keep: "save.last");

        Assert.Equal(["second", "first"], [await Read("save"), await Read("save.last")]);
    }

    [Fact]
    public async Task A_pattern_finds_whole_names_only()
    {
        File.WriteAllText(At("guest.idt"), "token");
        File.WriteAllText(At("guest.idt.tmp"), "half");
        Directory.CreateDirectory(At("folder.idt"));
        var found = new List<string>();
        await _facade.ReadFilesByPattern("*.idt", async (name, stream) => name + "=" + await new StreamReader(stream).ReadToEndAsync())
            .HandleResultAsync(async files => found.AddRange(files.Select(file => file.Payload)), Callbacks.Throw);

        Assert.Equal(["guest.idt=token"], found);
    }

    [Fact]
    public async Task Deleting_and_cleaning_up_keep_the_index_true()
    {
        foreach (var path in new[] { "a", "b", "c" }) await Write(path, path);
        var calls = new List<string>();
        Task Note(string call) { calls.Add(call); return Task.CompletedTask; }
        await _facade.DeleteFile("a").HandleResultAsync(() => Note("deleted"), () => Note("missing"), Callbacks.Throw);
        await _facade.DeleteFile("a").HandleResultAsync(() => Note("deleted"), () => Note("missing"), Callbacks.Throw);
        File.AppendAllText(At("facade.index"), "\n\nc\ngone");
        await new GamingServicesV1().Cleanup(_folder).HandleResultAsync(() => Note("clean"), () => Note("no index"), _ => Note("errors"), Callbacks.Throw);
        await _facade.Cleanup(At("nowhere")).HandleResultAsync(() => Note("clean"), () => Note("no index"), _ => Note("errors"), Callbacks.Throw);

        Assert.Equal(["deleted", "missing", "clean", "no index"], calls);
        Assert.Equal("", File.ReadAllText(Assert.Single(Directory.GetFiles(_folder))));
    }

    string At(string path) => Path.Combine(_folder, path);

    Task Write(string path, string text, string? keep = null) =>
        _facade.WriteFileByReplace(path, stream => stream.WriteAsync(Encoding.UTF8.GetBytes(text)).AsTask(), keep).HandleResultAsync(Callbacks.Ignore, Callbacks.Throw);

    async Task<string?> Read(string path)
    {
        string? text = null;
        await _facade.ReadFile(path, stream => new StreamReader(stream).ReadToEndAsync())
            .HandleResultAsync(async file => text = file.Payload, Callbacks.Ignore, Callbacks.Throw);
        return text;
    }
}
