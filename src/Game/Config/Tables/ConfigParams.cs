namespace Qel.Vo;

public sealed class ConfigParams
{
    readonly Dictionary<string, ConfigParam> _params = [];

    internal IEnumerable<KeyValuePair<string, ConfigParam>> All => _params;

    public ConfigParams() { }

    /// <summary>The name and value columns of a row, in their order.</summary>
    internal ConfigParams(params ReadOnlySpan<(string Name, string Value)> pairs)
    {
        foreach (var (name, value) in pairs) AddParam(name, value);
    }

    /// <summary>The first value of a name wins; a pair without a name is skipped.</summary>
    public void AddParam(string? param, string? value)
    {
        if (!string.IsNullOrEmpty(param)) _params.TryAdd(param, new ConfigParam(param, value));
    }

    public ConfigParam? GetParam(string key) => _params.GetValueOrDefault(key);

    public bool HaveParam(string param) => _params.ContainsKey(param);
}
