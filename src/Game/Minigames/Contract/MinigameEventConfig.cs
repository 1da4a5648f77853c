namespace Minigames.Api;

/// <summary>When a game of the list is played.</summary>
public sealed class MinigameEventConfig(string eventId, float delay, float duration)
{
    public string EventId { get; } = eventId;

    /// <summary>Seconds until it begins; 0 or less when it has begun.</summary>
    public float Delay { get; set; } = delay;

    /// <summary>Seconds that are left.</summary>
    public float Duration { get; set; } = duration;
}
