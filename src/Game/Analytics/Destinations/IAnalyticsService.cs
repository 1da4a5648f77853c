namespace Qel.Vo;

/// <summary>A service that counts what players do.</summary>
public interface IAnalyticsService
{
    /// <summary>Nothing is counted until a service is there.</summary>
    static IAnalyticsService? Service { get; set; }

    /// <summary>False when it cannot be used on this device.</summary>
    Task<bool> Start();

    void SetUserId(string id);

    /// <summary>Each value is a long, a double or a text.</summary>
    void LogEvent(string name, IReadOnlyDictionary<string, object> parameters);
}
