namespace Qel.Vo;

/// <summary>Players who came through a campaign may see fewer offers.</summary>
public static partial class CampaignSegmentationManager
{
    public static UserSegmentationSettings GetUserSegmentationSettings() => new();
}
