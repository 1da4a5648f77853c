using System.Text.Json;

namespace Qel.Utils;

/// <summary>Small files that are always written whole: whatever happens meanwhile, there is the old one or the new one.</summary>
static class WholeFile
{
    internal static void Write<T>(string path, T content)
    {
        var beside = path + ".tmp";
        using (var file = File.Create(beside))
        {
            JsonSerializer.Serialize(file, content);
            file.Flush(flushToDisk: true);
        }
        File.Move(beside, path, overwrite: true);
    }

    /// <summary>Nothing when there is none. One that makes no sense is set aside.</summary>
    internal static T? Read<T>(string path) where T : class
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
