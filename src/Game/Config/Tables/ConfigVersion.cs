using System.Text.Json;

namespace Qel.Vo.Configs;

/// <summary>The version of each file in a set of tables.</summary>
public sealed class ConfigVersion
{
    public ConfigVersionMeta Meta;
    public Dictionary<string, int> Versions = [];

    internal static JsonSerializerOptions Format { get; } = new() { IncludeFields = true, PropertyNameCaseInsensitive = true };

    internal static ConfigVersion Parse(string text) =>
        JsonSerializer.Deserialize<ConfigVersion>(text, Format) is { Versions: not null } versions ? versions : throw new InvalidDataException("Cached version not valid");

    /// <summary>The version of a file, or -1 when the set does not contain it.</summary>
    internal int Of(string file) => Versions.GetValueOrDefault(file, -1);
}
