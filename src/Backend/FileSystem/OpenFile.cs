namespace Gaming.Facade;

static class OpenFile
{
    internal static async Task<File<T>> ReadAsync<T>(string path, Func<string, Stream, Task<T>> readAsync)
    {
        var (name, lastModified) = (Path.GetFileName(path), new DateTimeOffset(File.GetLastWriteTimeUtc(path)));
        await using var stream = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete);
        return new(name, await readAsync(name, stream), lastModified);
    }
}
