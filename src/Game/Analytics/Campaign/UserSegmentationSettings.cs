namespace Qel.Vo;

public sealed record UserSegmentationSettings
{
    public bool IsButtonsAvailable { get; init; } = true;
    public bool IsTimersAvailable { get; init; } = true;
}
