namespace Qel.Vo;

/// <summary>Tells which campaign brought the player.</summary>
public sealed class AnalyticCampaignEvent : AnalyticEventBase
{
    readonly CampaingData _campaign;

    public AnalyticCampaignEvent(CampaingData campaign) : base("campaign") => (_campaign, IsForce) = (campaign, true);

    public override Dictionary<string, object> GetParams() => base.GetParams()
        .With("id", _campaign.CampaignId).With("advId", _campaign.AdvId).With("campaign_uid", _campaign.CampaignUid)
        .With("network_name", _campaign.NetworkName).With("creative_name", _campaign.CreativeName);
}
