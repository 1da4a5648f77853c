using System.Text.Json;

namespace Qel.Utils;

/// <summary>Small files that are always written whole: whatever happens meanwhile, there is the old one or the new one.</summary>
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

    /// <summary>Nothing when there is none. One that makes no sense is set aside.</summary>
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
