namespace Qel.Services.Push;

public sealed class MinigamePushInfo(string titleKey, string messageKey, int seconds) : PushInfo(titleKey, messageKey, seconds)
{
    /// <summary>From then on nobody needs it.</summary>
    public int MinigameEndSeconds { get; init; } = int.MaxValue;
}
