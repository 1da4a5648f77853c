using System.Security.Cryptography;
using MessagePack;

namespace Gaming.Facade.Internal;

/// <summary>The save, the one before it, and the sums by which a damaged one is told from a whole one.</summary>
public static class SaveFiles
{
    internal const string Current = "user.save";
    internal const string Last = "user.save.last";
    internal const string Sums = "user.save.sum";
    internal const string Older = "*.data";

    /// <summary>Puts the earlier save in place of a damaged one, which is set aside. To be called before anything is loaded.</summary>
    /// <returns>What was done, for the player and the log; nothing when all is well.</returns>
    public static string? Repair(string folder)
    {
        var (current, last) = (Path.Combine(folder, Current), Path.Combine(folder, Last));
        var sums = ReadSums(folder);
        if (IsWhole(current, sums)) return null;
        if (!File.Exists(current) && (sums.Count == 0 || !IsWhole(last, sums))) return null;

        string? aside = null;
        if (File.Exists(current))
        {
            aside = FreeName(folder);
            File.Move(current, Path.Combine(folder, aside));
        }
        var damage = aside == null ? "The save was missing" : $"The save was damaged and is kept as {aside}";
        if (!IsWhole(last, sums)) return $"{damage}. There is no earlier one.";
        File.Copy(last, current + ".tmp", overwrite: true);
        File.Move(current + ".tmp", current, overwrite: true);
        return $"{damage}. The one before it was taken.";
    }

    internal static string SumOf(byte[] bytes) => Convert.ToHexString(SHA256.HashData(bytes));

    /// <summary>The new save's sum, and those of the files that stand there and were whole. Saves that failed leave none, or they would push out the others.</summary>
    internal static IEnumerable<string> Add(string sum, IEnumerable<string?> standing, string? known) =>
        standing.OfType<string>().Where(file => string.IsNullOrEmpty(known) || Lines(known).Contains(file)).Prepend(sum).Distinct();

    static List<string> ReadSums(string folder)
    {
        var path = Path.Combine(folder, Sums);
        return File.Exists(path) ? [.. Lines(File.ReadAllText(path))] : [];
    }

    static IEnumerable<string> Lines(string text) => text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    static bool IsWhole(string path, List<string> sums)
    {
        if (!File.Exists(path)) return false;
        var bytes = File.ReadAllBytes(path);
        if (sums.Count > 0) return sums.Contains(SumOf(bytes));
        try { return SaveFile.Read(bytes) != null; }
        catch (Exception ex) when (ex is MessagePackSerializationException or EndOfStreamException or OverflowException) { return false; }
    }

    static string FreeName(string folder)
    {
        var name = $"{Current}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss}";
        for (var i = 2; File.Exists(Path.Combine(folder, name)); i++) name = $"{name.Split('_')[0]}_{i}";
        return name;
    }
}
