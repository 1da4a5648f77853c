namespace Qel.Vo.Events.Game;

/// <summary>An actor was tapped. TapsCount is 1 for a single tap and 2 for a double tap.</summary>
public sealed class ActorTapEvent(Actor tappedActor, int tapsCount) : EventBase
{
    public Actor TappedActor { get; } = tappedActor;
    public int TapsCount { get; } = tapsCount;
}
