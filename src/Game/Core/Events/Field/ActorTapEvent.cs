namespace Qel.Vo.Events.Game;

/// <summary>Once for a single tap, with 2 for a double one.</summary>
public sealed class ActorTapEvent(Actor tappedActor, int tapsCount) : EventBase
{
    public Actor TappedActor { get; } = tappedActor;
    public int TapsCount { get; } = tapsCount;
}
