namespace Qel.Vo;

/// <summary>How much a player sees of what is sold, and of films.</summary>
public sealed record CampaignSegmentationSettings(string CampaignName, CampaignSegmentationManager.OfferShowStatus OfferShowStatus)
{
    public bool IsButtonsAvailable { get; init; }
    public bool IsTimersAvailable { get; init; }

    /// <summary>Rewards come without a film during the first hour.</summary>
    public bool IsForceAdFreeEnable { get; init; }
}
