namespace KAdsKitSdk;

/// <summary>The analytics services that receive an event.</summary>
public enum EventAnalyticDestination { Nothing, Everywhere, Firebase, AdjustByToken, Adjust }

public sealed record KAdsEvent(string Name, IReadOnlyDictionary<string, string> Parameters, EventAnalyticDestination Destination)
{
    public string GetParamsAsLogString() => string.Join(", ", Parameters.Select(param => $"{param.Key}={param.Value}"));
}
