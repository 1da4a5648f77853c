using System.Text.Json;

namespace Qel.Vo.Configs;

/// <summary>The versions of a set of tables by file.</summary>
public sealed class ConfigVersion
{
    public ConfigVersionMeta Meta;
    public Dictionary<string, int> Versions = [];

    internal static JsonSerializerOptions Format { get; } = new() { IncludeFields = true, PropertyNameCaseInsensitive = true };

    internal static ConfigVersion Parse(string text) =>
        JsonSerializer.Deserialize<ConfigVersion>(text, Format) is { Versions: not null } versions ? versions : throw new InvalidDataException("Cached version not valid");

    /// <summary>-1 for a file that the set does not have.</summary>
    internal int Of(string file) => Versions.GetValueOrDefault(file, -1);
}
