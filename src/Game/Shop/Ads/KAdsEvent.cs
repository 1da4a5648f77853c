namespace Qel.Vo;

/// <summary>Something happened to a film, as its makers tell it.</summary>
public sealed record KAdsEvent(string Name, EventAnalyticDestination Destination, IReadOnlyDictionary<string, string> Parameters);
