using System.Text.Json;

namespace LocalServices.Cloud;

/// <summary>What the services keep, in small files that are replaced whole. Two games may share one folder.</summary>
sealed class CloudFolder(string path)
{
    static readonly Lock Gate = new();

    /// <summary>Reads and changes one file while nobody else does.</summary>
    internal TResult Change<T, TResult>(string name, Func<T, TResult> change) where T : new()
    {
        lock (Gate)
        {
            var file = Path.Combine(path, name + ".json");
            using var alone = Lock();
            var content = Read<T>(file);
            var before = JsonSerializer.SerializeToUtf8Bytes(content);
            var result = change(content);
            var after = JsonSerializer.SerializeToUtf8Bytes(content);
            if (!after.AsSpan().SequenceEqual(before)) Replace(file, after);
            return result;
        }
    }

    // A damaged file is set aside, or nothing would ever be answered again.
    static T Read<T>(string file) where T : new()
    {
        if (!File.Exists(file)) return new();
        try { return JsonSerializer.Deserialize<T>(File.ReadAllBytes(file)) ?? new(); }
        catch (JsonException)
        {
            File.Move(file, file + ".damaged", overwrite: true);
            return new();
        }
    }

    static void Replace(string file, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using (var stream = new FileStream(file + ".tmp", FileMode.Create))
        {
            stream.Write(content);
            stream.Flush(flushToDisk: true);
        }
        File.Move(file + ".tmp", file, overwrite: true);
    }

    // Another game may hold the folder for a moment.
    FileStream Lock()
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(path);
        else Directory.CreateDirectory(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        for (var tries = 0; ; tries++)
        {
            try { return new(Path.Combine(path, "cloud.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
            catch (IOException) when (tries < 100) { Thread.Sleep(10); }
        }
    }
}
