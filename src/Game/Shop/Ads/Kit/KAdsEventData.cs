using System.Text.Json;

namespace KAdsKitSdk;

/// <summary>A kit's message as it is sent. The names and the values of its parameters come apart.</summary>
public sealed record KAdsEventData(string? EventName, string? Service, string?[]? EventKeys, string?[]? EventVals)
{
    static readonly JsonSerializerOptions _json = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    /// <summary>Nothing when it cannot be read or has no name.</summary>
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

    // All of them or none: a name without its own value would tell something wrong.
    Dictionary<string, string> EventDataToDictionary()
    {
        if (EventKeys is not { Length: > 0 } names || EventVals?.Length != names.Length || names.Contains(null) || names.Distinct().Count() < names.Length) return [];
        return names.Zip(EventVals).ToDictionary(param => param.First!, param => param.Second ?? "");
    }
}
