namespace Qel.Services.Push;

public sealed class MinigamePushInfo(string titleKey, string messageKey, int seconds) : PushInfo(titleKey, messageKey, seconds)
{
    /// <summary>When the minigame ends. A later notification about it is dropped.</summary>
    public int MinigameEndSeconds { get; init; } = int.MaxValue;
}
