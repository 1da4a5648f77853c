namespace Qel.Vo;

/// <summary>The offers and ads that the players of a campaign see.</summary>
public sealed record CampaignSegmentationSettings(string CampaignName, CampaignSegmentationManager.OfferShowStatus OfferShowStatus)
{
    public bool IsButtonsAvailable { get; init; }
    public bool IsTimersAvailable { get; init; }

    /// <summary>Rewards need no ad during the first hour of play.</summary>
    public bool IsForceAdFreeEnable { get; init; }
}
