namespace Qel.Vo;

public sealed record UserSegmentationSettings
{
    public bool IsButtonsAvailable { get; init; } = true;
    public bool IsTimersAvailable { get; init; } = true;

    /// <summary>Rewards come without a film during the first hour.</summary>
    public bool IsForceAdFreeEnable { get; init; }
}
