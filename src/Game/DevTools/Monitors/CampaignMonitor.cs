namespace Qel.Vo;

public sealed class CampaignMonitor : StatMonitorBase
{
    protected override string Value => $"Campaign: {CampaignSegmentationManager.GetUserSegmentationSettings().CampaignName}";
}
