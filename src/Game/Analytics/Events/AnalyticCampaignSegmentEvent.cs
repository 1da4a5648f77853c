namespace Qel.Vo;

/// <summary>
/// Marks the player as part of a campaign segment, which is found in the campaign's name. Without a segment, the event has no name and must not be sent.
/// </summary>
public sealed class AnalyticCampaignSegmentEvent : AnalyticEventBase
{
    static readonly (string Part, string Segment)[] _segments = [("_iappush", "campaign_iappush"), ("_iap", "campaign_iap"), ("_ret", "campaign_ret"), ("roas", "campaign_iap")];

    public AnalyticCampaignSegmentEvent(string campaignId) : base(Array.Find(_segments, row => campaignId.Contains(row.Part, StringComparison.OrdinalIgnoreCase)).Segment ?? "") => IsForce = true;
}
