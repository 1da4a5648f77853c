namespace KAdsKitSdk;

/// <summary>Who is to hear of it.</summary>
public enum EventAnalyticDestination { Nothing, Everywhere, Firebase, AdjustByToken, Adjust }

/// <summary>Something that an ads kit tells of its work.</summary>
public sealed record KAdsEvent(string Name, IReadOnlyDictionary<string, string> Parameters, EventAnalyticDestination Destination)
{
    public string GetParamsAsLogString() => string.Join(", ", Parameters.Select(param => $"{param.Key}={param.Value}"));
}
