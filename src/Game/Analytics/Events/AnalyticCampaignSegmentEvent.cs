namespace Qel.Vo;

/// <summary>Marks the player as one of a campaign's. Campaigns carry their segment in their names; without one the event has no name and is not raised.</summary>
public sealed class AnalyticCampaignSegmentEvent : AnalyticEventBase
{
    static readonly (string Part, string Segment)[] _segments = [("_iappush", "campaign_iappush"), ("_iap", "campaign_iap"), ("_ret", "campaign_ret"), ("roas", "campaign_iap")];

    public AnalyticCampaignSegmentEvent(string campaignId) : base(Array.Find(_segments, row => campaignId.Contains(row.Part, StringComparison.OrdinalIgnoreCase)).Segment ?? "") => IsForce = true;
}
