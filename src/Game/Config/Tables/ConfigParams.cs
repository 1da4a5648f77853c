namespace Qel.Vo;

public sealed class ConfigParams
{
    readonly Dictionary<string, ConfigParam> _params = [];

    internal IEnumerable<KeyValuePair<string, ConfigParam>> All => _params;

    public ConfigParams() { }

    /// <summary>Takes the name and value columns of a row, in the order of the columns.</summary>
    internal ConfigParams(params ReadOnlySpan<(string Name, string Value)> pairs)
    {
        foreach (var (name, value) in pairs) AddParam(name, value);
    }

    /// <summary>Keeps the first value of each name, and skips pairs without a name.</summary>
    public void AddParam(string? param, string? value)
    {
        if (!string.IsNullOrEmpty(param)) _params.TryAdd(param, new ConfigParam(param, value));
    }

    public ConfigParam? GetParam(string key) => _params.GetValueOrDefault(key);

    public bool HaveParam(string param) => _params.ContainsKey(param);
}
