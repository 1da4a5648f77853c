using System.Collections.Concurrent;
using System.Text;

namespace Gaming.Facade;

/// <summary>The folder for app data. Files are replaced as a whole, and an index lists those written by this client.</summary>
sealed class Folder
{
    const string IndexName = "facade.index";

    static readonly ConcurrentDictionary<string, SemaphoreSlim> Locks = new();
    static readonly UTF8Encoding Utf8 = new(encoderShouldEmitUTF8Identifier: false);

    readonly string _path;
    readonly SemaphoreSlim _lock;

    internal Folder(string path)
    {
        _path = path;
        _lock = Locks.GetOrAdd(Path.TrimEndingDirectorySeparator(Path.GetFullPath(path)), _ => new(1));
    }

    internal bool HasIndex => File.Exists(At(IndexName));

    internal string At(string path) => Path.Combine(_path, path);

    internal IEnumerable<string> Matching(string pattern) => Directory.EnumerateFiles(_path, pattern, new EnumerationOptions { AttributesToSkip = 0, MatchType = MatchType.Simple });

    /// <summary>Runs file work on a worker thread, one change of this folder at a time. The lock is released without waiting for the caller's thread.</summary>
    internal async Task<T> ChangeAsync<T>(Func<Task<T>> change)
    {
        await _lock.WaitAsync().ConfigureAwait(false);
        try { return await Task.Run(change).ConfigureAwait(false); }
        finally { _lock.Release(); }
    }

    /// <summary>Writes a temporary file, flushes it to the disk and renames it, so that readers find either the old or the new content. With a name for it, the old file is kept.</summary>
    internal async Task ReplaceAsync(string path, Func<Stream, Task> writeAsync, string? keepReplacedAs = null)
    {
        var (target, temporary) = (At(path), At(path) + ".tmp");
        File.Delete(temporary);
        await using (var stream = new FileStream(temporary, OwnerOnly))
        {
            await writeAsync(stream);
            stream.Flush(flushToDisk: true);
        }
        if (keepReplacedAs != null && File.Exists(target)) File.Replace(temporary, target, At(keepReplacedAs));
        else File.Move(temporary, target, overwrite: true);
    }

    internal async Task<List<string>> ReadIndexAsync() =>
        HasIndex ? [.. (await File.ReadAllLinesAsync(At(IndexName))).Where(line => line != "").Distinct()] : [];

    internal Task WriteIndexAsync(IEnumerable<string> entries) => ReplaceAsync(IndexName, async stream =>
    {
        await using var writer = new StreamWriter(stream, Utf8, leaveOpen: true);
        foreach (var entry in entries) await writer.WriteLineAsync(entry);
    });

    static FileStreamOptions OwnerOnly
    {
        get
        {
            var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, Share = FileShare.None, Options = FileOptions.Asynchronous };
            if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            return options;
        }
    }
}
