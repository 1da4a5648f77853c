namespace Qel.Vo.Configs;

/// <summary>The service that holds remote values as texts. Its members may be called from any thread.</summary>
public interface IRemoteConfiguration
{
    /// <summary>When there is no service, the game's defaults apply.</summary>
    static IRemoteConfiguration? Service { get; set; }

    /// <summary>The keys of all active values.</summary>
    IEnumerable<string> Keys { get; }

    /// <summary>Sets the values that Find returns for keys without a remote value.</summary>
    Task SetDefaults(IReadOnlyDictionary<string, string> defaults);

    /// <summary>Downloads new values without activating them. Failures are logged, so their messages must not contain the address.</summary>
    Task Fetch();

    /// <summary>Activates the newest values. False when nothing has changed.</summary>
    Task<bool> FetchAndActivate();

    /// <summary>The active value, else the default, else null.</summary>
    string? Find(string key);
}
