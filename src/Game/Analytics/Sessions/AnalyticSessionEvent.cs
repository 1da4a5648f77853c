namespace Qel.Vo;

/// <summary>Another whole minute of play.</summary>
public sealed class AnalyticSessionEvent(float minutes) : EventBase
{
    public float Minutes { get; } = minutes;
}
