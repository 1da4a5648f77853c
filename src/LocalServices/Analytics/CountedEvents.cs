using System.Globalization;
using Qel.Vo;

namespace LocalServices.Analytics;

/// <summary>Replaces the analytics services: writes events into a local file and sends nothing.</summary>
public sealed class CountedEvents(string path) : IAnalyticsService, IAttribution, ISocialAnalytics
{
    readonly GrowingFile _notes = new(path);

    public Task<bool> Start() => Task.FromResult(true);

    void IAttribution.Start(string appToken, bool isProduction) { }

    public void SetUserId(string id) { }

    public void SetDeviceToken(string token) { }

    public void LogEvent(string name, IReadOnlyDictionary<string, object> parameters) => Note("analytics", name, parameters);

    public void Track(AttributionEvent attributionEvent) => Note("attribution", attributionEvent.Token, attributionEvent.Parameters);

    public void LogAppEvent(string name, IReadOnlyDictionary<string, object> parameters) => Note("social", name, parameters);

    public void LogPurchase(decimal amount, string currency, IReadOnlyDictionary<string, object> parameters) =>
        Note("social", string.Create(CultureInfo.InvariantCulture, $"purchase for {amount} {currency}"), parameters);

    /// <summary>Deletes all events, when the player no longer wants to be counted.</summary>
    internal void Forget() => _notes.Delete();

    void Note<T>(string service, string name, IReadOnlyDictionary<string, T> parameters) => _notes.Add(
        string.Create(CultureInfo.InvariantCulture, $"{DateTime.UtcNow:s} {service} {name} {string.Join(", ", parameters.Select(pair => string.Create(CultureInfo.InvariantCulture, $"{pair.Key}={pair.Value}")))}\n"));
}
