namespace Qel.Vo;

/// <summary>Raised after each minute of play.</summary>
public sealed class AnalyticSessionEvent(float minutes) : EventBase
{
    public float Minutes { get; } = minutes;
}
