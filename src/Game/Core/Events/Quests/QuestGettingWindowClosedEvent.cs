namespace Qel.Vo.Events;

public sealed class QuestGettingWindowClosedEvent(IReadOnlyDictionary<int, Vector3>? animationStartPositions) : EventBase
{
    public IReadOnlyDictionary<int, Vector3>? AnimationStartPositions { get; } = animationStartPositions;
}
