namespace Qel.Vo.Configs;

/// <summary>The version of a set of tables, and the time when it was made.</summary>
public record struct ConfigVersionMeta
{
    public int Version;
    public DateTime UtcTime;

    public static ConfigVersionMeta Update(ConfigVersionMeta current) => new() { Version = current.Version + 1, UtcTime = Clock.Real.GetUtcNow().UtcDateTime };
}
