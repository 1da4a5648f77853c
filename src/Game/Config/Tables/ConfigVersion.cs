namespace Qel.Vo.Configs;

/// <summary>The versions of a set of tables by file.</summary>
public sealed class ConfigVersion
{
    public ConfigVersionMeta Meta;
    public Dictionary<string, int> Versions = [];
}
