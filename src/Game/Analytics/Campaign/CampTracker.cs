using KRV.Core;

namespace KRV;

/// <summary>Asks a server which advertising campaign brought the player.</summary>
public static class CampTracker
{
    const int AttemptCount = 10;

    /// <summary>Calls back at most once. Without an answer, tries again after growing pauses.</summary>
    public static async Task Initialize(Uri address, Action<CampaingData> callback)
    {
        ArgumentNullException.ThrowIfNull(callback);
        if (IDevice.Service is not { AdvertisingId: { Length: > 0 } device }) return;
        for (var attempts = 0; attempts < AttemptCount; attempts++)
        {
            if (await WebSender.SendGet(new($"{address}?user_id={Uri.EscapeDataString(device)}")) is { } answer && $"{answer["campaign_name"]}" is { Length: > 0 } name)
            {
                callback(new()
                {
                    CampaignId = NormalizeName(name), AdvId = device, CampaignUid = GetCampaignUID(name),
                    NetworkName = $"{answer["network_name"]}", CreativeName = NormalizeName($"{answer["creative_name"]}"),
                });
                return;
            }
            await Wait.RealSeconds(15 + attempts * 10);
        }
    }

    /// <summary>The text in brackets behind the campaign's name.</summary>
    public static string GetCampaignUID(string camp)
    {
        ArgumentNullException.ThrowIfNull(camp);
        var (start, end) = (camp.IndexOf('('), camp.IndexOf(')'));
        return start < 0 || end < start ? "" : camp[(start + 1)..end];
    }

    /// <summary>The campaign's name without the brackets and the blank before them.</summary>
    public static string NormalizeName(string camp)
    {
        ArgumentNullException.ThrowIfNull(camp);
        var bracket = camp.IndexOf('(');
        return bracket < 1 ? camp : camp[..(bracket - 1)].Trim();
    }
}
