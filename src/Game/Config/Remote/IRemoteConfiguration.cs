namespace Qel.Vo.Configs;

/// <summary>The service that the game's makers change values with. Values are texts; it may be called from any thread.</summary>
public interface IRemoteConfiguration
{
    /// <summary>Without a service the game's defaults hold.</summary>
    static IRemoteConfiguration? Service { get; set; }

    /// <summary>The keys of all values that are active.</summary>
    IEnumerable<string> Keys { get; }

    /// <summary>Answers for each of these keys until it has a value of its own.</summary>
    Task SetDefaults(IReadOnlyDictionary<string, string> defaults);

    /// <summary>Asks for new values; none is active yet. The message of a failure is logged, so it names no address.</summary>
    Task Fetch();

    /// <summary>Makes the newest values the active ones; false when nothing changes.</summary>
    Task<bool> FetchAndActivate();

    /// <summary>The active value, or else the default; none for a key that it does not know.</summary>
    string? Find(string key);
}
