namespace Qel.Vo;

/// <summary>A service that counts events of the game.</summary>
public interface IAnalyticsService
{
    /// <summary>Null when there is no service. Then nothing is counted.</summary>
    static IAnalyticsService? Service { get; set; }

    /// <summary>False when the service cannot be used on this device.</summary>
    Task<bool> Start();

    void SetUserId(string id);

    /// <summary>Logs an event. Each value is a long, a double or a text.</summary>
    void LogEvent(string name, IReadOnlyDictionary<string, object> parameters);
}
