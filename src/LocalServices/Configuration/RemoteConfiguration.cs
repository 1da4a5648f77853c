using System.Text.Json;
using Qel.Vo.Configs;

namespace LocalServices.Configuration;

/// <summary>
/// Replaces the service of remote values. To try values, write them into this file: {"is_ad_enabled": false}.
/// </summary>
public sealed class RemoteConfiguration(string path) : IRemoteConfiguration
{
    const int LargestFile = 1 << 20;

    // The game has no defaults for the first four. The last one has a default for phones; computers show all frames until the player changes that.
    static readonly Dictionary<string, string> _alwaysServed = new()
    {
        ["Birdhouse"] = "0", ["Incubator"] = "0", ["BirdRelease"] = "0", ["OfferAdStep"] = "0", ["battery_save_mode_enabled"] = "false",
    };

    volatile IReadOnlyDictionary<string, string> _defaults = new Dictionary<string, string>(), _active = _alwaysServed, _fetched = _alwaysServed;

    public IEnumerable<string> Keys => _active.Keys;

    public Task SetDefaults(IReadOnlyDictionary<string, string> defaults)
    {
        _defaults = defaults;
        return Task.CompletedTask;
    }

    public Task Fetch() => Task.Run(() => { _fetched = Read(); });

    public async Task<bool> FetchAndActivate()
    {
        await Fetch();
        var isNew = _fetched.Count != _active.Count || _fetched.Any(pair => _active.GetValueOrDefault(pair.Key) != pair.Value);
        _active = _fetched;
        return isNew;
    }

    public string? Find(string key) => _active.GetValueOrDefault(key) ?? _defaults.GetValueOrDefault(key);

    Dictionary<string, string> Read()
    {
        var values = new Dictionary<string, string>(_alwaysServed);
        if (new FileInfo(path) is not { Exists: true } file) return values;
        if (file.Length > LargestFile) throw new InvalidDataException($"{file.Name} is too long to hold single values");
        using var content = JsonDocument.Parse(File.ReadAllBytes(path));
        foreach (var value in content.RootElement.EnumerateObject())
            values[value.Name] = value.Value.ValueKind is JsonValueKind.Object or JsonValueKind.Array
                ? throw new JsonException($"{value.Name} in {file.Name} must be a single value")
                : value.Value.ToString();
        return values;
    }
}
