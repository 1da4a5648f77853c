namespace Minigames.Api;

/// <summary>The remaining times of a game in the list.</summary>
public sealed class MinigameEventConfig(string eventId, float delay, float duration)
{
    public string EventId { get; } = eventId;

    /// <summary>Seconds until the game begins; 0 or less when it has begun.</summary>
    public float Delay { get; set; } = delay;

    /// <summary>Seconds until the game ends.</summary>
    public float Duration { get; set; } = duration;
}
