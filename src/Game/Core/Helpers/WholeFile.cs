using System.Text.Json;

namespace Qel.Utils;

/// <summary>Writes small files atomically: after a crash, either the old or the new version exists in full.</summary>
public static class WholeFile
{
    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        var beside = path + ".tmp";
        using (var file = File.Create(beside))
        {
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        File.Move(beside, path, overwrite: true);
    }

    internal static void WriteJson<T>(string path, T content) => Write(path, JsonSerializer.SerializeToUtf8Bytes(content));

    /// <summary>Null when the file is missing. An unreadable file is renamed, and null is returned.</summary>
    public static T? ReadJson<T>(string path) where T : class
    {
        if (!File.Exists(path)) return null;
        try { return JsonSerializer.Deserialize<T>(File.ReadAllBytes(path)); }
        catch (JsonException)
        {
            File.Move(path, path + ".unreadable", overwrite: true);
            Log.Warning($"{Path.GetFileName(path)} could not be read and begins anew. The old file is kept as {Path.GetFileName(path)}.unreadable.");
            return null;
        }
    }
}
