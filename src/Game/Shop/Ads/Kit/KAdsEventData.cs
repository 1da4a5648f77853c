using System.Text.Json;

namespace KAdsKitSdk;

/// <summary>An event as the ads kit sends it, with the names and values of its parameters in separate lists.</summary>
public sealed record KAdsEventData(string? EventName, string? Service, string?[]? EventKeys, string?[]? EventVals)
{
    static readonly JsonSerializerOptions _json = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    /// <summary>Null when the text cannot be read or has no name.</summary>
    public static KAdsEventData? Parse(string json)
    {
        try { return JsonSerializer.Deserialize<KAdsEventData>(json, _json) is { EventName: not (null or "") } data ? data : null; }
        catch (JsonException)
        {
            Log.Warning("The ads kit sent something that cannot be read");
            return null;
        }
    }

    public string ToJson() => JsonSerializer.Serialize(this, _json);

    public KAdsEvent ToAdsEvent() => new(EventName!, EventDataToDictionary(), Service switch
    {
        null or "" => EventAnalyticDestination.Everywhere,
        "none" => EventAnalyticDestination.Nothing,
        "adjust_token" => EventAnalyticDestination.AdjustByToken,
        "adjust" => EventAnalyticDestination.Adjust,
        _ => EventAnalyticDestination.Firebase,
    });

    // Empty unless each name has exactly one value, since a wrong pair would mislead.
    Dictionary<string, string> EventDataToDictionary()
    {
        if (EventKeys is not { Length: > 0 } names || EventVals?.Length != names.Length || names.Contains(null) || names.Distinct().Count() < names.Length) return [];
        return names.Zip(EventVals).ToDictionary(param => param.First!, param => param.Second ?? "");
    }
}
